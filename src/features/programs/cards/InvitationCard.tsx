import type { ReactNode } from 'react'
import { Box, Button, Card, CardCover, HeadingNext, Text, VStack, type CardProps } from '@/design-system'

interface Props extends Pick<CardProps, 'shadow'> {
  /** From edge to edge. */
  cover: ReactNode
  title: ReactNode
  subtitle?: ReactNode
  /** A quiet button, where the page has another that matters more. */
  isQuiet?: boolean
  ctaCopy?: string
  isDisabled?: boolean
  onPress?(): void
  /** In place of the button, while it isn't known whether there is one. */
  children?: ReactNode
}

/** A picture above a few centred words, and one way on. */
export const InvitationCard = ({
  cover,
  title,
  subtitle,
  isQuiet,
  ctaCopy,
  isDisabled,
  shadow,
  onPress,
  children,
}: Props) => (
  <Card shadow={shadow}>
    <CardCover>{cover}</CardCover>
    <VStack gap="$px4" sx={{ marginTop: '$px12' }}>
      <HeadingNext level="h3" size="sm" align="center">
        {title}
      </HeadingNext>
      {subtitle && (
        <Text color="grey700" textAlign="center">
          {subtitle}
        </Text>
      )}
    </VStack>
    {ctaCopy && (
      <Box sx={{ marginTop: '$px16', alignItems: 'center' }}>
        <Button size="sm" variant={isQuiet ? 'secondary' : 'primary'} disabled={isDisabled} onPress={onPress}>
          {ctaCopy}
        </Button>
      </Box>
    )}
    {children}
  </Card>
)
