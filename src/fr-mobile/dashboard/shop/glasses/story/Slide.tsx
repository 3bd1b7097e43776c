import type { ReactNode } from 'react'
import { Box, Heading, isSmallScreen, Text, VStack } from '@/design-system'

export interface SlideProps {
  /** The title answers it. */
  question?: string
  title: ReactNode
  text?: string
  picture?: ReactNode
}

/** A slide doesn't scroll, and its picture must stay in sight. */
const letters = { maxFontSizeMultiplier: 1.4 }

/** It begins below the story's bars and its cross. */
export function Slide({ question, title, text, picture }: SlideProps) {
  return (
    <Box sx={{ flex: 1, paddingHorizontal: '$px16', paddingTop: isSmallScreen ? 112 : 144 }}>
      <VStack gap="$px24">
        <VStack gap="$px8">
          {question && (
            <Text color="grey700" {...letters}>
              {question}
            </Text>
          )}
          <Heading variant="md" marginBottom={0} {...letters}>
            {title}
          </Heading>
          {text && <Text {...letters}>{text}</Text>}
        </VStack>
        {picture}
      </VStack>
    </Box>
  )
}
