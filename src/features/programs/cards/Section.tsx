import { useState, type ReactNode } from 'react'
import { View } from 'react-native'
import { Box, screenHorizontalPadding, Text, VStack } from '@/design-system'

export const SectionTitle = ({ title }: { title: ReactNode }) => (
  <Text role="heading" aria-level={2} weight="medium" size="size14" color="grey700">
    {title}
  </Text>
)

interface Props {
  title?: ReactNode
  /** Gives the title the screen's side margins, for content that runs from edge to edge. */
  wrapTitle?: boolean
  children: ReactNode
}

/** A block of a health page, with the room below it. */
export const Section = ({ title, wrapTitle, children }: Props) => (
  <Box sx={{ marginBottom: '$px32' }}>
    {title ? (
      <Box sx={{ marginBottom: '$px12', paddingHorizontal: wrapTitle ? screenHorizontalPadding : 0 }}>
        <SectionTitle title={title} />
      </Box>
    ) : null}
    {children}
  </Box>
)

/** For buttons that each show once the member has what they lead to. With none of them there is no title either. */
export function ButtonsSection({ title, children }: { title: string; children: ReactNode }) {
  const [isEmpty, setIsEmpty] = useState(false)
  return (
    <Section title={!isEmpty && title}>
      <View onLayout={({ nativeEvent }) => setIsEmpty(nativeEvent.layout.height === 0)}>
        <VStack gap="$px8">{children}</VStack>
      </View>
    </Section>
  )
}
