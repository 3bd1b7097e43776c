import { Example } from '../showcase/Example'
import { OndrelProvider } from '../theme/OndrelProvider'
import { accessibleThemeConfig } from '../theme/themes'
import { A } from './A'
import { ANext } from './ANext'
import { ListNext } from './ListNext'
import { Text } from './Text'
import { ParagraphNext } from './textsNext'

const onPress = () => {}
const href = 'https://example.com'

const older = (
  <Text>
    Read <A href={href}>how we work out your reimbursement</A> or <A onPress={onPress}>ask us</A>.
  </Text>
)
const next = (
  <ParagraphNext>
    Read <ANext href={href}>the terms</ANext> or <ANext onPress={onPress}>compare options</ANext>. This one is{' '}
    <ANext href={href} disabled>
      disabled
    </ANext>
    .
  </ParagraphNext>
)
const items = ['The invoice', 'The prescription', 'Your card'].map((item) => (
  <ListNext.Item key={item}>{item}</ListNext.Item>
))

export default function LinksShowcase() {
  return (
    <>
      <Example title="A and ANext">
        {older}
        {next}
      </Example>
      <Example title="Standing alone" row>
        <A size="size14" onPress={onPress}>
          See all
        </A>
        <ANext onPress={onPress}>Change</ANext>
        <ANext href={href} unstyled>
          Unstyled
        </ANext>
      </Example>
      <Example title="In the accessible theme">
        <OndrelProvider themeOverride={accessibleThemeConfig}>
          {older}
          {next}
        </OndrelProvider>
      </Example>
      <Example title="ANext, dark" dark>
        {next}
      </Example>
      <Example title="ListNext">
        <ListNext>{items}</ListNext>
        <ListNext type="ordered" indent={2}>
          {items}
        </ListNext>
        <ListNext type="inline" size="$text200" color="$grey700">
          {items}
        </ListNext>
        <ListNext listStyleType="none">{items}</ListNext>
      </Example>
    </>
  )
}
