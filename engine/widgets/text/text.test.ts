/*
 * Checks how text is measured, broken into lines, balanced, fitted into a box, read from markup
 * and ordered for scripts that run from right to left. Cases compare the words of the resulting
 * lines rather than coordinates. Many limits are measured with textWidth in the same font, so that
 * those cases say what should fit and not how many units it takes.
 */
import { describe, expect, test } from 'vitest';
import { textWidth, type Face } from './fonts';
import { visualOrder } from './direction';
import { balance, clampText, layOut, shrink, type TextBlock } from './layout';
import { readMarkup } from './markup';

const body: Face = { font: 'body', bold: false };
const title: Face = { font: 'title', bold: false };
const run = (text: string, face = body) => [{ text, face }];
const linesOf = (block: TextBlock) => block.lines.map((line) => line.runs.map((r) => r.text).join(''));

test('widths come from the fonts, and follow the size', () => {
  expect(textWidth('0000', body, 30)).toBeCloseTo(textWidth('1234', body, 30));
  expect(textWidth('Start', title, 60)).toBeCloseTo(2 * textWidth('Start', title, 30));
  expect(textWidth('Start', body, 30)).toBeLessThan(textWidth('Start', title, 30));
  expect(textWidth('出撃', body, 30)).toBe(60);
});

describe('line breaks', () => {
  const width = (text: string) => textWidth(text, body, 30);

  test.each([
    ['at spaces, which do not count at the end', 'one two three', width('one two'), ['one two', 'three']],
    ['where the text has them', 'one\ntwo\n\nthree', 1000, ['one', 'two', '', 'three']],
    ['inside a word that is too long', 'aaaaaa b', width('aaa'), ['aaa', 'aaa', 'b']],
    ['not within a word beside wide brackets', 'die 【Daten】', 140, ['die', '【Daten】']],
    ['at line ends of any kind', 'one\r\ntwo', 500, ['one', 'two']],
    [
      'not before a sign that stands apart',
      'Prêt ? Il reste 30 % !',
      width('Prêt Il'),
      ['Prêt ?', 'Il', 'reste', '30 % !'],
    ],
    ['before a sign that a number follows', 'hasar %30 can', width('hasar %'), ['hasar', '%30', 'can']],
    ['at spaces in Korean', '출격 준비', 90, ['출격', '준비']],
    ['between Japanese words, but not before a stop', '出撃準備。完了', 170, ['出撃準備。', '完了']],
    [
      'between Japanese phrases',
      '報酬をためてくれる。1回ごとに使おう',
      215,
      ['報酬を', 'ためてくれる。', '1回ごとに', '使おう'],
    ],
    ['between Thai words, with their signs', 'พร้อมไหม?', 90, ['พร้อม', 'ไหม?']],
    ['not before a Thai word of one letter', 'เล่นเกมนี้', 110, ['เล่น', 'เกมนี้']],
    ['nor after an opening bracket', '出撃「準備」', 130, ['出撃', '「準備」']],
    ['nowhere without a width', 'one two three', 0, ['one two three']],
  ])('come %s', (_, text, wrap, lines) => {
    // A wrap width of 0 means no limit, as the last case has it, and not that nothing fits.
    expect(linesOf(layOut(run(text), 30, wrap, 1.2))).toEqual(lines);
  });

  test('keep the colours of a text in pieces', () => {
    const block = layOut(
      readMarkup('gain <color=#6BEBA6>+25 attack</c> now', 'body'),
      30,
      width('gain +25 '),
      1.2,
    );
    // The first break falls inside the coloured part, so both pieces must carry 0x6beba6. The
    // spaces at the breaks are gone, while the one after 'gain' stays because a run follows it on
    // the line.
    expect(block.lines.map((line) => line.runs.map((r) => [r.text, r.color]))).toEqual([
      [
        ['gain ', undefined],
        ['+25', 0x6beba6],
      ],
      [['attack', 0x6beba6]],
      [['now', undefined]],
    ]);
  });
});

test('a word is not broken where its colour changes', () => {
  const runs = readMarkup('wave <color=#6beba6>1</c>/20, <b>Bo</b>ss', 'body');
  // There is room for 'wave 1/', so a break at the change of colour would leave the 1 on the first
  // line. '1/20,' goes down whole instead, and 'Boss' stays whole though half of it is bold.
  expect(linesOf(layOut(runs, 30, textWidth('wave 1/', body, 30), 1.2))).toEqual(['wave', '1/20,', 'Boss']);
});

test.each([
  ['a <color=#fff>b</color> c', ['a ', 'b', ' c']],
  ['المهام <color=#fff>0</color>/100 اليوم', [' اليوم', '0', '/100', 'المهام ']],
  ['ينقص <color=#fff>+25% قوة</color>.', ['.', ' قوة', '+25%', 'ينقص ']],
])('the colours of "%s" stand in the order of its script', (text, order) => {
  // Runs are listed from left to right. In a right-to-left text the first words come last, and the
  // coloured '+25% قوة' splits in two, as its number and its word swap places.
  expect(visualOrder(readMarkup(text, 'body')).map((run) => run.text)).toEqual(order);
});

test('balanced lines are as many, and whole words', () => {
  // balance starts from the finished layout and must keep its number of lines: in the first case
  // 'again' moves down, but no third line appears.
  const even = (text: string, wrap: number) => linesOf(balance(run(text), layOut(run(text), 30, wrap, 1.2)));
  expect(even('Please try it again later', textWidth('Please try it again', body, 30))).toEqual([
    'Please try it',
    'again later',
  ]);
  expect(even('Nutzungsvereinbarung ja', 280)).toEqual(['Nutzungsvereinbarung', 'ja']);
  expect(even('ケストレル エース', 244)).toEqual(['ケストレル', 'エース']);
});

describe('a text in a box', () => {
  const box = { width: 200, height: 75 };

  test('that fits keeps its size', () => {
    expect(shrink(run('Go'), 40, box, false, 1.2).size).toBe(40);
  });

  test.each(['Belohnung abholen', 'Sammelbelohnungen', 'Odbierz wszystkie nagrody za misje'])(
    'shrinks until "%s" fits, whole words on each line',
    (text) => {
      const block = shrink(run(text, title), 40, box, false, 1.2);
      expect(block.width).toBeLessThanOrEqual(box.width + 0.01);
      expect(block.height).toBeLessThanOrEqual(box.height);
      // Joining with one space restores the text only if the breaks fell at spaces, so a word cut
      // in two fails here.
      expect(linesOf(block).join(' ')).toBe(text);
    },
  );

  test('is cut short with dots, by width and by height', () => {
    const single = clampText(run('Far too long for its place'), 30, box, false, 1.2);
    expect(linesOf(single)[0]).toMatch(/^Far too.*…$/);
    // The flag allows several lines: here two fit into the height of 75, and the dots go to the
    // last.
    const several = clampText(run('Far too long for its place in any case'), 30, box, true, 1.2);
    expect(linesOf(several)).toEqual(['Far too long for', expect.stringMatching(/^its place.*…$/)]);
    expect(Math.max(single.width, several.width)).toBeLessThanOrEqual(box.width);
  });
});

test.each([
  [
    'a <b>b</b><br/>c',
    [
      ['a ', false],
      ['b', true],
      ['\n', false],
      ['c', false],
    ],
  ],
  ['5 < 6 & <i>', [['5 < 6 & <i>', false]]],
  [
    '<color=#fff>x</color></c></b>y &lt;b&gt;',
    [
      ['x', false],
      ['y <b>', false],
    ],
  ],
])('markup: %s', (text, runs) => {
  // Closing tags with nothing open are dropped, and unknown tags stay as text. Escaped brackets
  // are decoded after the tags are found, so they turn nothing bold.
  expect(readMarkup(text, 'body').map((r) => [r.text, r.face.bold])).toEqual(runs);
});
