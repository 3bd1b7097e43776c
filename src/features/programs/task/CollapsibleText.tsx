import { useState } from 'react'
import { LayoutAnimation } from 'react-native'
import { ANext, TextNext, useReducedMotion, VStack } from '@/design-system'
import { useT } from '../typed'
import { shortenText } from './shortenText'

interface Props {
  /** Shows only the beginning of a long text, until the member asks for the rest. */
  shouldCollapse: boolean
  children: string
}

export function CollapsibleText({ shouldCollapse, children }: Props) {
  const t = useT()
  const [isExpanded, setIsExpanded] = useState(false)
  const isReduced = useReducedMotion()
  const { shortenedText, shortened } = shortenText(children)
  const canToggle = shouldCollapse && shortened
  const shown = canToggle && !isExpanded ? shortenedText : children
  const paragraphs = shown.split('\n').filter((paragraph) => paragraph.trim())

  function toggle() {
    if (!isReduced) LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut)
    setIsExpanded(!isExpanded)
  }
  const link = (
    <ANext onPress={toggle} sx={{ textDecorationLine: 'underline' }}>
      {t(isExpanded ? 'healthProgram:task.readLess' : 'healthProgram:task.readMore')}
    </ANext>
  )
  return (
    <VStack gap="$px12">
      {paragraphs.map((paragraph, index) => (
        <TextNext key={index} color="$caption">
          {paragraph}
          {canToggle && index === paragraphs.length - 1 && <> {link}</>}
        </TextNext>
      ))}
    </VStack>
  )
}
