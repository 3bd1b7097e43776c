import { markdownToRichNodes } from './markdown'

const paragraph = (...children: unknown[]) => ({ type: 'paragraph', children })

test.each([
  ['one\nline', [paragraph('one line')]],
  [
    '**a** _b_  \nc',
    [paragraph({ type: 'strong', children: ['a'] }, ' ', { type: 'emphasis', children: ['b'] }, '\n', 'c')],
  ],
  ['<b>x</b>', [paragraph('<b>', 'x', '</b>')]],
  ['<script>alert(1)</script>', ['<script>alert(1)</script>']],
  [
    'look ![cat](cat.png) here',
    [paragraph('look '), { type: 'embed', element: 'cat at cat.png' }, paragraph(' here')],
  ],
  ['![cat](cat.png)', [{ type: 'embed', element: 'cat at cat.png' }]],
  [
    '## Title\n\n3. [a](https://a.test)\n4. b',
    [
      { type: 'heading', level: 2, children: ['Title'] },
      {
        type: 'list',
        ordered: true,
        start: 3,
        items: [[paragraph({ type: 'link', url: 'https://a.test', children: ['a'] })], [paragraph('b')]],
      },
    ],
  ],
])('%j', (markdown, nodes) => {
  expect(markdownToRichNodes(markdown, ({ alt, url }) => `${alt} at ${url}`)).toEqual(nodes)
})
