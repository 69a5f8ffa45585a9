/*
 * Hands the arguments to Command.Run, whose result becomes the exit code.
 */
using Tindra.Gallery;

return Command.Run(args);
