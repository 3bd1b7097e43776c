import { fireEvent, render, screen } from '@testing-library/react-native'
import { links } from '@/platform/links'
import { extractText, parseRichText, toRichNodes } from './richText'
import { RichTextRenderer } from './RichTextRenderer'

const text = (value: string, marks: object = {}) => ({ type: 'text', value, ...marks })
const link = (url: string, label: string) => ({ type: 'link', url, children: [text(label)] })
const root = (...children: object[]) => JSON.stringify({ type: 'root', children })

test('a document keeps its words, marks and lists', () => {
  const document = parseRichText(
    root(
      { type: 'heading', level: 3, children: [text('Le soir')] },
      { type: 'paragraph', children: [text('Deux '), text('gélules', { bold: true, italic: true })] },
      {
        type: 'list',
        listType: 'ordered',
        children: [{ type: 'list-item', children: [text('Ouvrir')] }],
      },
      { type: 'something new', children: [text('Fin')] },
    ),
  )!
  expect(extractText(document)).toEqual(['Le soir', 'Deux ', 'gélules', 'Ouvrir', 'Fin'])
  expect(toRichNodes(document)).toEqual([
    { type: 'heading', level: 3, children: ['Le soir'] },
    {
      type: 'paragraph',
      children: ['Deux ', { type: 'strong', children: [{ type: 'emphasis', children: ['gélules'] }] }],
    },
    { type: 'list', ordered: true, items: [['Ouvrir']] },
    'Fin',
  ])
})

test.each(['480 g', '480', '{"type":"root"}', '{"a":'])('%s stands as it is', (plain) => {
  render(<RichTextRenderer text={plain} />)
  expect(screen.getByText(plain)).toBeTruthy()
})

test('a link opens a page and nothing else', () => {
  const open = jest.spyOn(links, 'open').mockResolvedValue(true)
  const documents = [
    link('https://shop.example/a', 'page'),
    link('tel:3915', 'call'),
    link('kivomobile://x', 'app'),
  ]
  for (const one of documents) {
    render(<RichTextRenderer text={root(one)} />)
    fireEvent.press(screen.getByText(/page|call|app/))
  }
  expect(open.mock.calls).toEqual([['https://shop.example/a']])
})

test('a long text begins with a few lines, and opens and closes', () => {
  const onToggle = jest.fn()
  render(
    <RichTextRenderer text="Un petit atelier breton" size="$text200" showMore onShowMorePress={onToggle} />,
  )
  const shown = () => screen.getByText('Un petit atelier breton')
  const measure = (height: number) => fireEvent(shown(), 'layout', { nativeEvent: { layout: { height } } })
  // The test phone's letters are twice as large.
  measure(160)
  expect(screen.queryByRole('button')).toBeNull()
  measure(200)
  expect(shown().props.numberOfLines).toBe(4)
  fireEvent.press(screen.getByRole('button'))
  expect(shown().props.numberOfLines).toBeUndefined()
  fireEvent.press(screen.getByRole('button'))
  expect(onToggle.mock.calls).toEqual([[true], [false]])
})
