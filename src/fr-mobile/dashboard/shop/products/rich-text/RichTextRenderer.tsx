import { useState } from 'react'
import { useWindowDimensions, View } from 'react-native'
import { BaseText, TextButton, textTokens, VStack } from '@/design-system'
import { RichBlocks, type RichLook } from '@/shared/common-mobile/rich-text/RichBlocks'
import { RichRun } from '@/shared/common-mobile/rich-text/RichRun'
import type { RichNode } from '@/shared/common-mobile/rich-text/tree'
import { useT } from '../../../../typed'
import { pressOfPage } from './pressOfPage'
import { parseRichText, toRichNodes } from './richText'

interface Props {
  /** A rich text as JSON, or a plain one. */
  text: string
  size?: '$text300' | '$text200'
  align?: 'right'
  /** Begins with a few lines, and a way to read the rest. */
  showMore?: boolean
  onShowMorePress?(expanded: boolean): void
}

const steps = { $text300: 'size16', $text200: 'size14' } as const

export function RichTextRenderer({ text, size = '$text300', align, showMore, onShowMorePress }: Props) {
  const document = parseRichText(text)
  const nodes = document ? toRichNodes(document) : [text]
  const look = { size: steps[size], textAlign: align, color: 'grey800', pressOf: pressOfPage } as const
  return showMore ? (
    <Shortened
      nodes={nodes}
      look={look}
      lineHeight={textTokens[size].lineHeight}
      onToggle={onShowMorePress}
    />
  ) : (
    <RichBlocks nodes={nodes} {...look} />
  )
}

const SHORT_LINES = 4

interface ShortenedProps {
  nodes: RichNode[]
  look: RichLook
  lineHeight: number
  onToggle?(expanded: boolean): void
}

function Shortened({ nodes, look, lineHeight, onToggle }: ShortenedProps) {
  const t = useT()
  const { fontScale } = useWindowDimensions()
  const [isLong, setIsLong] = useState(false)
  const [isExpanded, setIsExpanded] = useState(false)

  function toggle() {
    setIsExpanded(!isExpanded)
    onToggle?.(!isExpanded)
  }

  return (
    <VStack gap="$px8">
      {isLong && !isExpanded ? (
        <BaseText size={look.size} color={look.color} numberOfLines={SHORT_LINES}>
          <RichRun nodes={nodes} pressOf={look.pressOf} />
        </BaseText>
      ) : (
        <View
          onLayout={({ nativeEvent: { layout } }) =>
            // Half a line more than fits: heights come rounded.
            layout.height > (SHORT_LINES + 0.5) * lineHeight * fontScale && setIsLong(true)
          }
        >
          <RichBlocks nodes={nodes} {...look} />
        </View>
      )}
      {isLong && (
        <TextButton onPress={toggle} sx={{ alignSelf: 'flex-start', paddingVertical: '$px4' }}>
          {t(isExpanded ? 'shop:common.seeLess' : 'shop:common.seeMore')}
        </TextButton>
      )}
    </VStack>
  )
}
