import type { ReactNode } from 'react'
import { Box, Heading, isSmallScreen, Text, VStack } from '@/design-system'

interface Props {
  title: string
  text: string
  children: ReactNode
}

/** It begins below the story's bars and its cross. */
export function Slide({ title, text, children }: Props) {
  return (
    <Box sx={{ flex: 1, paddingHorizontal: '$px16', paddingTop: isSmallScreen ? 112 : 144 }}>
      <VStack gap="$px24">
        <VStack gap="$px8">
          <Heading variant="md" marginBottom={0}>
            {title}
          </Heading>
          <Text>{text}</Text>
        </VStack>
        {children}
      </VStack>
    </Box>
  )
}
