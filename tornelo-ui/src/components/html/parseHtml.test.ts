import { type Block, parseHtml } from './parseHtml';

/** Writes down what is drawn: marks as letters, links as addresses, boxes in brackets. */
const outline = (blocks: Block[]): string =>
  blocks
    .map((block) => {
      if (block.type === 'line') return '---';
      if (block.type === 'picture') return `picture ${block.uri} "${block.alt}"`;
      if (block.type !== 'text') return `${block.marker ?? block.type}[${outline(block.blocks)}]`;
      return block.runs
        .map(({ text, link, ...marks }) => {
          const names = Object.entries(marks).map(([name, value]) => (value === true ? name : `${name}${value}`));
          return `${names.map((name) => `${name}:`).join('')}${text}${link ? `(${link.href})` : ''}`;
        })
        .join('|');
    })
    .join(' / ');

test.each([
  // What could run, load or disguise something is not there at all.
  ['<p>a<script>alert(1)</script>b</p>', 'a|b'],
  ['<scr<script>ipt>alert(1)</script>a', 'ipt>alert(1)a'],
  ['<style>p{}</style><iframe src="https://x.fr">x</iframe><noscript>x</noscript><svg><a>x</a></svg>a', 'a'],
  ['<template><b>x</b></template><!-- x --><title>x</title>a', 'a'],
  ['<p onclick="alert(1)" style="position:fixed">a</p>', 'a'],
  ['<a href="javascript:alert(1)">a</a>', 'a'],
  ['<a href=" java\nscript&colon;alert(1)">a</a>', 'a'],
  ['<a href="\u0001JAVASCRIPT:alert(1)">a</a>', 'a'],
  ['<a href="data:text/html,<script>">a</a>', 'a'],
  ['<a href="vbscript:x">a</a><a href="file:///etc">b</a><a href>c</a>', 'a|b|c'],
  ['<img src="javascript:x"><img src="http://x.fr/a.png"><img src="data:image/png,x"><img src="/a.png">a', 'a'],
  ['<img src=\'https://x.fr/"),url("y\'><img onerror=alert(1) src=x>a', 'a'],
  ['<constructor>a</constructor><valueof>b</valueof>', 'a|b'],

  // Ordinary links and pictures.
  [
    '<a href="https://x.fr/a?b=1&amp;c=2#d">a <b>b</b></a> c',
    'a (https://x.fr/a?b=1&c=2#d)|bold:b(https://x.fr/a?b=1&c=2#d)| c',
  ],
  ['<a href="route/MyWallet">a</a><a href="mailto:a@x.fr">b</a>', 'a(route/MyWallet)|b(mailto:a@x.fr)'],
  ['<p>a <img src="https://x.fr/a.png" alt="Plan"> b</p>', 'a / picture https://x.fr/a.png "Plan" / b'],

  // Texts.
  ['<custom>a</custom> <span>b</span>', 'a| |b'],
  [
    '<b>a<i>b</i></b><u>c</u><code>d</code><strong>e</strong><em>f</em>',
    'bold:a|bold:italic:b|underlined:c|code:d|bold:e|italic:f',
  ],
  ['Caf&eacute; &#8364; &lt;b&gt; &amp;amp;', 'Café € <b> &amp;'],
  ['  a \n\t b  <b> c</b> ', 'a b |bold:c'],
  ['a&nbsp;&nbsp;b', 'a\u00a0\u00a0b'],
  ['a <br> b<br/><br>c<br>', 'a|\nb|\n\nc'],
  ['<p>a</p> <p>&nbsp;</p><p><br></p><p>b', 'a / b'],
  ['<div>a</div><div><br></div><div>b<br></div><div><div>c</div></div>', 'a|\n\nb|\nc'],
  ['<h2>a <b>b</b></h2>c<h7>d</h7>', 'level2:a |level2:bold:b / c|d'],
  ['<div class="small signature"><p>a</p></div>b', 'muted:a / b'],
  ['<b><p>a</p></b>b', 'bold:a / b'],

  // Boxes.
  ['<ul><li>a<li>b<ul><li>c</ul></ul>', 'list[•[a] / •[b / list[•[c]]]]'],
  ['<ol start="3"><li>a</li> <li></li> <li><p>b</p><p>c</p></li></ol>', 'list[3.[a] / 4.[b / c]]'],
  ['<blockquote>a<hr>b</blockquote>', 'quote[a / --- / b]'],
  ['<table><tbody><tr><th>a</th><td>b</td></tr></tbody></table>', 'table[row[cell[bold:a] / cell[b]]]'],
  ['<p>a<b>b', 'a|bold:b'],
  ['', ''],
])('%s', (html, expected) => {
  expect(outline(parseHtml(html))).toBe(expected);
});

test('hidden links take their words, their bullets and their paragraphs with them', () => {
  const html = '<p>a <a href="x/y">b</a></p><ul><li><a href="x/y">c</a></li></ul><p><a>d</a></p>';
  expect(outline(parseHtml(html, true))).toBe('a');
});
