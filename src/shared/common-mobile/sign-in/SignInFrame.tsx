import type { ReactNode } from 'react'
import { Box, Card, HeadingNext, HStack, Plimsy, Screen, VStack, type Expression } from '@/design-system'

interface Props {
  title: string
  /** Of the character who looks over the card. */
  expression?: Expression
  footer?: ReactNode
  children: ReactNode
}

export function SignInFrame({ title, expression, footer, children }: Props) {
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Gradient variant="indigo-to-pink-header" />
      <Screen.Nav leftItem={<Screen.BackButton />} backgroundColor="transparent" />
      <Screen.KeyboardAwareScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ flexGrow: 1 }}
      >
        <Box sx={{ flexGrow: 1, padding: '$px16' }}>
          <HStack sx={{ minHeight: 96, alignItems: 'flex-end', overflow: 'hidden' }}>
            <HeadingNext level="h1" size="md" sx={{ flex: 1, paddingBottom: '$px24' }}>
              {title}
            </HeadingNext>
            <Plimsy size={104} expression={expression} sx={{ marginRight: '$px12', marginBottom: -30 }} />
          </HStack>
          <Card>
            <VStack gap="$px16">{children}</VStack>
          </Card>
        </Box>
        {footer}
      </Screen.KeyboardAwareScrollView>
    </Screen.Container>
  )
}
