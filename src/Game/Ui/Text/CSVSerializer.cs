/*
 * Turns a separated text into rows of cells in one pass, sign by sign. The flag quoted decides how
 * a sign is read, cell gathers the current cell and row the current row; EndCell and EndRow empty
 * them into the result. Empty lines give no row and rows may differ in length, so callers must
 * check the length before they take a column.
 */
using System.Text;

/// <summary>Splits tables of texts into cells. Inside quotes, \n is a line break and \" or "" is a quote.</summary>
public static class CSVSerializer
{
    public static List<string[]> ParseCSV(string text, char separator)
    {
        var rows = new List<string[]>();
        var row = new List<string>();
        var cell = new StringBuilder();
        var quoted = false;
        for (var i = 0; i < text.Length; i++)
        {
            var (sign, next) = (text[i], i + 1 < text.Length ? text[i + 1] : '\0');
            if (quoted)
            {
                switch (sign)
                {
                    case '\\' or '"' when next == '"':
                        cell.Append('"');
                        i++;
                        break;
                    case '\\' when next == 'n':
                        cell.Append('\n');
                        i++;
                        break;
                    case '"':
                        quoted = false;
                        EndCell();
                        // The closing quote has ended the cell already, so the separator after it
                        // is skipped; otherwise "a",b would get an empty cell between a and b.
                        i += next == separator ? 1 : 0;
                        break;
                    default:
                        cell.Append(sign);
                        break;
                }
            }
            else if (sign is '\r' or '\n')
            {
                // With \r\n this runs twice; the second time nothing is gathered, so no empty row
                // arises.
                EndRow();
            }
            else if (sign == separator)
            {
                EndCell();
            }
            else if (sign == '"')
            {
                quoted = true;
            }
            else
            {
                cell.Append(sign);
            }
        }

        EndRow();
        return rows;

        void EndCell()
        {
            row.Add(cell.ToString());
            cell.Clear();
        }

        void EndRow()
        {
            // An empty last cell is dropped: a,b, gives two cells.
            if (cell.Length > 0)
            {
                EndCell();
            }

            if (row.Count > 0)
            {
                rows.Add([.. row]);
                row.Clear();
            }
        }
    }
}
