#!/usr/bin/python3
"""Cuts the typefaces of src/Engine/Fonts down to everyday signs and all that the texts use. Run it again when LanguageTests names signs that our fonts lack.

In an empty folder (Debian: npm, python3-fonttools):
    for font in m-plus-rounded-1c noto-sans-kr noto-sans-sc noto-sans-tc noto-sans-thai; do
        mkdir $font; tar xzf $(npm pack --silent @expo-google-fonts/$font) -C $font
    done
    /usr/bin/python3 .../tools/Texts/fonts.py .
"""
import glob
import os
import subprocess
import sys
import tempfile

ROOT = os.path.join(os.path.dirname(os.path.abspath(__file__)), "..", "..")
PUNCTUATION = "　、。，．・：；？！「」『』（）〈〉《》【】〔〕～ー…—–‘’“”′″※→←↑↓％＋－＝／×÷°℃＆＃＠０１２３４５６７８９￥々〆〇♪☆★○●◎□■△▲▽▼"
WEIGHTS = {"600": "600SemiBold", "800": "800ExtraBold"}
# File: language, package, weights (this one is heavier by nature), first bytes of its everyday signs in the old code tables, which stand in the order of use.
FONTS = {
    "JP": ("ja", "m-plus-rounded-1c", {"600": "500Medium", "800": "800ExtraBold"}, "euc_jp", [0xA4, 0xA5, *range(0xB0, 0xD0)]),
    "KR": ("ko", "noto-sans-kr", WEIGHTS, "euc_kr", [0xA4, *range(0xB0, 0xC9)]),
    "SC": ("zh-Hans", "noto-sans-sc", WEIGHTS, "gb2312", range(0xB0, 0xD8)),
    "TC": ("zh-Hant", "noto-sans-tc", WEIGHTS, "big5", range(0xA4, 0xC7)),
    "Thai": ("th", "noto-sans-thai", WEIGHTS, None, []),
}


def everyday(codec, rows):
    if codec is None:
        return "".join(map(chr, range(0xE00, 0xE80))) + "\u200b"
    return PUNCTUATION + "".join(bytes([row, cell]).decode(codec, "ignore") for row in rows for cell in range(0x40, 0xFF))


def used(language):
    files = glob.glob(os.path.join(ROOT, "src", "Content", "Localization", language, "*.csv"))
    return "".join(open(file, encoding="utf-8").read() for file in files)


def cut(source, signs, target):
    with tempfile.NamedTemporaryFile("w", encoding="utf-8", suffix=".txt") as text:
        # Latin letters come from another font.
        text.write(" " + "".join(sorted(sign for sign in set(signs) if sign > "~")))
        text.flush()
        features = "*" if "Thai" in target else "kern,ccmp,locl,mark,mkmk"
        subprocess.run([sys.executable, "-m", "fontTools.subset", source, f"--text-file={text.name}", f"--output-file={target}",
                        f"--layout-features={features}", "--no-hinting", "--desubroutinize", "--name-IDs=*", "--notdef-outline"], check=True)


for name, (language, package, weights, codec, rows) in FONTS.items():
    for weight, folder in weights.items():
        source, = glob.glob(os.path.join(sys.argv[1], package, "package", folder, "*.ttf"))
        cut(source, everyday(codec, rows) + used(language), os.path.join(ROOT, "src", "Engine", "Fonts", f"{name}-{weight}.ttf"))
