import { Box } from '../box/Box'
import { Example } from '../showcase/Example'
import { Heading } from './Heading'
import { HeadingNext } from './HeadingNext'
import { Li, Ol, Ul } from './lists'
import { Paragraph } from './Paragraph'
import { Em, Highlight, Strike, Strong, Text } from './Text'
import { TextNext } from './TextNext'
import { CodeNext, EmNext, HighlightNext, ParagraphNext, StrikeNext, StrongNext } from './textsNext'

const nextTexts = (
  <>
    <HeadingNext level="h3" size="md">
      Your claim is paid
    </HeadingNext>
    <ParagraphNext>
      We sent <StrongNext>€42.50</StrongNext> <StrikeNext>€40.00</StrikeNext> to your account{' '}
      <EmNext>today</EmNext>. Keep <HighlightNext>the invoice</HighlightNext> for two years.
    </ParagraphNext>
    <TextNext size="$text200" color="$caption">
      It may take two days to show.
    </TextNext>
  </>
)

export default function TypographyShowcase() {
  return (
    <>
      <Example title="Text: sizes and weights">
        {(['size12', 'size14', 'size16', 'size18', 'size24', 'size32', 'size40'] as const).map((size) => (
          <Text key={size} size={size}>
            Text {size}
          </Text>
        ))}
        <Text>
          Regular <Text weight="medium">medium</Text> <Text weight="bold">bold</Text>{' '}
          <Text weight="black">black</Text>
        </Text>
      </Example>
      <Example title="Heading, Paragraph and lists">
        <Box>
          <Heading variant="md" aria-level={3}>
            Before you send it
          </Heading>
          <Paragraph size="size16">
            A photo is <Strong>enough</Strong>, <Em>if</Em> it shows <Strike>a part</Strike>{' '}
            <Highlight>the whole page</Highlight>.
          </Paragraph>
          <Ul>
            <Li>The name of the person who was treated, as it stands on their card</Li>
            <Li>The date</Li>
          </Ul>
          <Ol>
            <Li>Lay the invoice flat</Li>
            <Li>Take the photo</Li>
          </Ol>
        </Box>
      </Example>
      <Example title="HeadingNext">
        {(['xs', 'sm', 'md', 'lg', 'xl', 'xxl'] as const).map((size) => (
          <HeadingNext key={size} size={size}>
            Size {size}
          </HeadingNext>
        ))}
      </Example>
      <Example title="Next texts">
        {nextTexts}
        <CodeNext block>FR76 3000 6000 0112</CodeNext>
      </Example>
      <Example title="Next texts, dark" dark>
        {nextTexts}
      </Example>
      <Example title="A very long word">
        <Box sx={{ alignItems: 'center' }}>
          <Text size="size24">Hospitalisatieverzekeringsmaatschappijdocumenten</Text>
        </Box>
      </Example>
    </>
  )
}
