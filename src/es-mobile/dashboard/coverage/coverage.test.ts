import { toContent } from './content/content'
import { pressOfLink, renderRichText } from './content/markup'
import { search } from './search/search'

const topic = (title: string, words: string) => ({
  id: title,
  title,
  emoji: '',
  search: words,
  situations: [],
})
const category = (title: string, standalone: boolean, ...topicIds: string[]) => ({
  ...topic(title, ''),
  subtitle: '',
  popular: false,
  standalone,
  topicIds,
})
const { categories, topics } = toContent({
  categories: [category('Óptica', false), category('Salud mental', true, 'Psicología')],
  topics: [topic('Psicología', 'ansiedad niños'), topic('Gafas', 'óptica lentillas'), topic('Lentillas', '')],
})

test.each([
  ['psicología', ['Psicología']],
  ['PSICOLOGIA ', ['Psicología']],
  ['ninos psico', ['Psicología']],
  ['óptica', ['Óptica', 'Gafas']],
  ['gafas/lentillas', ['Gafas']],
  ['gafas ansiedad', []],
  ['psicólogos', ['Psicología']],
  ['salud mental', ['Psicología']],
  ['ópticos', ['Óptica', 'Gafas']],
  ['', []],
  [' ¿', []],
])('"%s" finds %j', (text, ids) => {
  const found = search(text, categories.values(), topics.values())
  expect(found.map((entry) => (entry.type === 'topic' ? entry.topic : entry.category).id)).toEqual(ids)
})

const paragraph = (...children: unknown[]) => ({ type: 'paragraph', children })

test.each([
  ['<p>a <STRONG>b</strong></p>', [paragraph('a ', { type: 'strong', children: ['b'] })]],
  ['<ul>\n <li>a</li>\n</ul>', [{ type: 'list', items: [[paragraph('a')]] }]],
  [
    '<a id="x" href="https://a.test/?b&amp;c">d</a>',
    [{ type: 'link', url: 'https://a.test/?b&c', children: ['d'] }],
  ],
  ['<blink on="1">a</blink><img/>', ['a']],
  ['</p><p><strong>a</p>b', [paragraph({ type: 'strong', children: ['a'] }), 'b']],
  ['1 < 2 &lt;p&gt; &#8364; &constructor;', ['1 < 2 <p> € &constructor;']],
])('the markup %j', (markup, nodes) => {
  expect(renderRichText(markup)).toEqual(nodes)
})

test('links open only secure pages, calls and mails', () => {
  const good = ['https://a.test', 'tel:112', 'MAILTO:a@a.test']
  const bad = ['http://a.test', 'javascript:alert(1)', 'sms:112', 'dorererodode://support', '/page', '']
  expect([...good, ...bad].filter((url) => pressOfLink(url))).toEqual(good)
})
