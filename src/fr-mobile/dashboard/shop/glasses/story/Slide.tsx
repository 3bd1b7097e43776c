import type { ReactNode } from 'react'
import { Box, Heading, isSmallScreen, Text, VStack } from '@/design-system'

export interface SlideProps {
  /** The title answers it. */
  question?: string
  title: ReactNode
  text?: string
  picture?: ReactNode
}

/** It begins below the story's bars and its cross. */
export function Slide({ question, title, text, picture }: SlideProps) {
  return (
    <Box sx={{ flex: 1, paddingHorizontal: '$px16', paddingTop: isSmallScreen ? 112 : 144 }}>
      <VStack gap="$px24">
        <VStack gap="$px8">
          {question && <Text color="grey700">{question}</Text>}
          <Heading variant="md" marginBottom={0}>
            {title}
          </Heading>
          {text && <Text>{text}</Text>}
        </VStack>
        {picture}
      </VStack>
    </Box>
  )
}
