import { ScrollView } from 'react-native'
import { colors, gradientStyle, Screen, Text, VStack } from '@/design-system'
import { RichTextRenderer } from '../rich-text/RichTextRenderer'

const soft = gradientStyle(`linear-gradient(135deg, ${colors.positive50}, ${colors.blue50})`)

interface Props {
  /** What the cards explain, for a screen reader. */
  label: string
  /** `text` is a rich text as JSON. */
  cards: readonly { title: string; text: string }[]
}

/** A strip of short explanations. */
export const GradientCards = ({ label, cards }: Props) => (
  <Screen.Wrapper unwrap>
    <ScrollView
      horizontal
      role="group"
      aria-label={label}
      tabIndex={0}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={{ paddingHorizontal: 16, gap: 8 }}
    >
      {cards.map(({ title, text }, index) => (
        <VStack
          key={index}
          gap="$px8"
          sx={{ width: 192, padding: '$px16', borderRadius: '$px16' }}
          style={soft}
        >
          <Text weight="medium">{title}</Text>
          <RichTextRenderer text={text} size="$text200" />
        </VStack>
      ))}
    </ScrollView>
  </Screen.Wrapper>
)
