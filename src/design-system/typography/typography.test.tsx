import { render, screen } from '@testing-library/react-native'
import { StyleSheet } from 'react-native'
import { Logger } from '@/foundation/logger'
import { convertRichTextToReactComponent } from '@/foundation/texts'
import { Box } from '../box/Box'
import { OndrelProvider } from '../theme/OndrelProvider'
import { darkThemeConfig, healthyBusinessThemeConfig } from '../theme/themes'
import { colors } from '../tokens/colors'
import { boldFont, mediumFont, regularFont } from '../tokens/fonts'
import { Heading } from './Heading'
import { HeadingNext } from './HeadingNext'
import { Li, Ol, Ul } from './lists'
import { Paragraph } from './Paragraph'
import { Text } from './Text'
import { TextNext, TextNextSafe, useWarnIfInsideTextNext } from './TextNext'
import { EmNext, StrongNext } from './textsNext'

const styleOf = (text: string) => StyleSheet.flatten(screen.getByText(text).props.style)

test.each([
  [<Text key="">x</Text>, { fontSize: 16, lineHeight: 24, color: colors.grey900, fontFamily: regularFont }],
  [
    <TextNext key="" size="$text200">
      x
    </TextNext>,
    { fontSize: 14, lineHeight: 20, color: colors.grey800 },
  ],
  [
    <TextNext key="" size={24}>
      x
    </TextNext>,
    { fontSize: 24, lineHeight: 24 },
  ],
  [
    <HeadingNext key="" size="md">
      x
    </HeadingNext>,
    { fontSize: 24, lineHeight: 32, fontFamily: mediumFont },
  ],
  [
    <Heading key="" variant="md">
      x
    </Heading>,
    { marginBottom: 16 },
  ],
  [
    <Heading key="" variant="xs" marginBottom={0} parentTextStyle={{ lineHeight: 30 }}>
      x
    </Heading>,
    { marginBottom: 0, lineHeight: 30 },
  ],
  [<Paragraph key="">x</Paragraph>, { fontSize: 14, marginBottom: 12 }],
  [
    // @ts-expect-error neither is a token, but a server may send them
    <Paragraph key="" size="size15" color="mauve">
      x
    </Paragraph>,
    { fontSize: 14, color: colors.grey900 },
  ],
])('the look of an outermost text %#', (text, style) => {
  render(text)
  expect(styleOf('x')).toMatchObject(style)
})

test('a nested text sets only what differs, but starts afresh inside a box', () => {
  render(
    <TextNext size="$text100" weight="bold" color="$red700">
      <StrongNext>strong</StrongNext> <EmNext>em</EmNext> <Paragraph>paragraph</Paragraph>
      <Box>
        <Text>boxed</Text>
      </Box>
    </TextNext>,
  )
  expect(styleOf('strong')).toEqual({ fontFamily: mediumFont })
  expect(screen.getByText('strong')).not.toHaveProp('maxFontSizeMultiplier')
  expect(styleOf('em')).toEqual({ fontFamily: boldFont, fontStyle: 'italic' })
  expect(styleOf('paragraph').fontSize).toBeUndefined()
  expect(styleOf('boxed')).toMatchObject({ fontSize: 16, fontFamily: regularFont })
})

test('the dark theme changes the semantic colours only', () => {
  render(
    <OndrelProvider themeOverride={darkThemeConfig}>
      <TextNext>plain</TextNext>
      <TextNext color="$grey700">grey</TextNext>
    </OndrelProvider>,
  )
  expect([styleOf('plain').color, styleOf('grey').color]).toEqual([colors.whiteAlpha900, colors.grey700])
})

test('a heading’s font isn’t handed on to the texts in it', () => {
  render(
    <OndrelProvider themeOverride={healthyBusinessThemeConfig}>
      <HeadingNext level="h2" size="lg">
        big <TextNext>inner</TextNext>
      </HeadingNext>
    </OndrelProvider>,
  )
  expect(screen.getByRole('heading')).toHaveProp('aria-level', 2)
  expect([styleOf('big inner').fontFamily, styleOf('inner').fontFamily]).toEqual(['Georgia', mediumFont])
})

test('TextNextSafe never puts a view into a text', () => {
  render(<TextNextSafe>{3} days</TextNextSafe>)
  expect(screen.toJSON()).toMatchObject({ type: 'Text' })
  screen.rerender(
    <TextNextSafe>
      <Box />
    </TextNextSafe>,
  )
  expect(screen.toJSON()).toMatchObject({ type: 'View' })
})

test('an older component warns only inside a Next text', () => {
  const warn = jest.spyOn(Logger, 'warn')
  const Older = () => String(useWarnIfInsideTextNext('A'))
  render(
    <Text>
      <Older />
    </Text>,
  )
  expect(warn).not.toHaveBeenCalled()
  render(
    <TextNext>
      <Older />
    </TextNext>,
  )
  expect(warn.mock.calls).toEqual([
    [expect.stringMatching(/^<A \/> component should not be nested.*<ANext \/>/)],
  ])
})

test.each([
  [
    'absent items',
    <Ol key="">
      <Li>a</Li>
      {false}
      <Li>b</Li>
    </Ol>,
    '1.a2.b',
  ],
  [
    'a translated text',
    convertRichTextToReactComponent('<ol><li>a</li> <li>b</li></ol>', { ol: Ol, li: Li }),
    '1.a2.b',
  ],
  [
    'bullets in an item',
    <Ol key="">
      <Li>
        a
        <Ul>
          <Li>b</Li>
        </Ul>
      </Li>
    </Ol>,
    '1.a•b',
  ],
])('numbering with %s', (_, list, text) => {
  render(<Box>{list}</Box>)
  expect(screen.root).toHaveTextContent(text)
})
