#!/usr/bin/python3
"""Marks where Thai lines may end: a blank without width between words, found in a dictionary (Debian: python3-icu). Running it again does no harm."""
import glob
import os
import re

import icu

BLANK = "\u200b"
TEXTS = os.path.join(os.path.dirname(os.path.abspath(__file__)), "..", "..", "src", "Content", "Localization", "th")
# No dictionary has them, or it would tear them apart.
NAMES = """เอ็ดวิน อักเซล ออร์โว เอย์รา ติบอร์ มีร์ยา อัลริก คอร์รี ทินดรา เฟนนี อุลลา นึนนา อีซัก เบริต โฟลเก ซิกเน ยอนนา บูดิล โยริด คัลโด เซลมา พลูโว ดุสโก ไรโม เอ็บ ลีฟ
แคมป์ เหรอ ไอเดีย แครอต เนกไท แลนด์มาร์ก เบอร์รี กระเป๋า กลับ กรุ๊งกริ๊ง วิบวับ ชานชาลา ดอกไม้ ค่อนข้าง มอส ประกาย ระดับ ต่างหาก สิบเอ็ด ทีละ ผลไม้ ออกเดิน""".split()


def split(match):
    words = icu.BreakIterator.createWordInstance(icu.Locale("th"))
    words.setText(match[0])
    ends = [0, *words]
    return BLANK.join(match[0][start:end] for start, end in zip(ends, ends[1:]))


def mark(text):
    text = re.sub("[\u0e01-\u0e5b]{2,}", split, text.replace(BLANK, ""))
    for name in NAMES:
        text = re.sub(f"{BLANK}?".join(map(re.escape, name)), name, text)
    return text


for path in glob.glob(os.path.join(TEXTS, "*.csv")):
    with open(path, encoding="utf-8", newline="") as file:
        text = file.read()
    with open(path, "w", encoding="utf-8", newline="") as file:
        file.write(mark(text))
