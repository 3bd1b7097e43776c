import { fireEvent, render, screen } from '@testing-library/react-native'
import type { ArticleBlock } from '@/api-sdk/content/articleSummary'
import type { StructuredTextValue } from '@/api-sdk/content/structuredText'
import { ArticleText } from './ArticleText'

type Document = StructuredTextValue['value']['document']

const textOf = (...children: Document['children']): StructuredTextValue => ({
  value: { schema: 'dast', document: { type: 'root', children } },
})
const paragraph = (value: string) => ({
  type: 'paragraph' as const,
  children: [{ type: 'span' as const, value }],
})
const image = {
  url: 'https://pictures.test/posture.png',
  filename: 'posture.png',
  md5: 'a',
  blurhash: '',
  height: 200,
  width: 300,
  focalPoint: { x: 0.5, y: 0.5 },
}

test('what the editors have folded or drawn stands in its place', () => {
  const blocks: ArticleBlock[] = [
    {
      __typename: 'FoldableStructuredTextRecord',
      id: 'folded',
      title: 'When to call a doctor',
      content: textOf(paragraph('If the pain wakes you')),
    },
    { __typename: 'StructuredTextImageRecord', id: 'picture', image },
  ]
  const content = {
    ...textOf(paragraph('Rest'), ...blocks.map(({ id }) => ({ type: 'block' as const, item: id }))),
    blocks,
  }
  render(<ArticleText article={{ content }} />)
  fireEvent.press(screen.getByText('When to call a doctor'))
  expect(screen.getByText('If the pain wakes you')).toBeTruthy()
  expect(JSON.stringify(screen.toJSON())).toContain(image.url)
})
