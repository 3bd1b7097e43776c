import type { ReactNode } from 'react'
import { BottomSheet, Button, Text, VStack } from '@/design-system'

interface Props {
  title: string
  paragraphs: string[]
  children?: ReactNode
  buttonLabel: string
  onInvite(): void
}

/** What the three bodies of the sheet have in common. */
export const CrownSheet = ({ title, paragraphs, children, buttonLabel, onInvite }: Props) => (
  <BottomSheet.View closeButton="close" emojis={['👑']} title={title}>
    <VStack gap="$px12">
      {paragraphs.map((text) => (
        <Text key={text} color="grey800">
          {text}
        </Text>
      ))}
      {children}
    </VStack>
    <BottomSheet.Actions>
      <Button size="lg" onPress={onInvite}>
        {buttonLabel}
      </Button>
    </BottomSheet.Actions>
  </BottomSheet.View>
)
