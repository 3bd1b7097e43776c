import { fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from '@/design-system'
import { links } from '@/platform/links'
import { RichBlocks } from './RichBlocks'
import { RichRun } from './RichRun'
import type { RichNode } from './tree'

const link = (url: string, ...children: RichNode[]): RichNode => ({ type: 'link', url, children })

test.each([
  ['https://example.org/a', true],
  ['tel:0102030405', true],
  [' Java\nScript:alert(1)', false],
  ['data:text/html,<script>alert(1)</script>', false],
  ['intent://scan', false],
  ['/relative', false],
])('a link to %j can be pressed: %s', (url, isPressable) => {
  const open = jest.spyOn(links, 'open').mockClear().mockResolvedValue(true)
  render(<RichBlocks nodes={[link(url, 'here')]} />)
  fireEvent.press(screen.getByText('here'))
  expect(open.mock.calls).toEqual(isPressable ? [[url]] : [])
  expect(screen.queryAllByRole('link')).toHaveLength(Number(isPressable))
})

const tangle: RichNode[] = [
  'Send ',
  { type: 'strong', children: ['both', { type: 'list', items: [['x'], ['y']] }] },
  { type: 'paragraph', children: [' '] },
  { type: 'list', ordered: true, start: 3, items: [['a', { type: 'list', items: [['b']] }], []] },
  { type: 'table', hasHeader: true, rows: [[['c'], ['d']]] },
  link('https://example.org', link('https://example.com', 'e')),
]

test('a sentence stays whole, lists nest, and links do not', () => {
  render(<RichBlocks nodes={tangle} />)
  expect(screen.getByText('Send both • x • y')).toBeTruthy()
  expect([screen.getByText('b'), screen.getByText('4.')]).toBeTruthy()
  expect(screen.getAllByRole('link')).toHaveLength(1)
})

test('inside a text, blocks become lines', () => {
  render(
    <Text>
      <RichRun nodes={tangle} />
    </Text>,
  )
  expect(
    screen.getByText('Send both\n• x\n• y\n3. a\n• b\n4. \nc · d\ne', { normalizer: String }),
  ).toBeTruthy()
})
