/*
 * Draws a pressable card for one way to reach a professional: an icon, a heading and an arrow in a
 * row, with the children below. The bullet point is made to be such a child.
 */
import type { ReactNode } from 'react'
import { BaseText, Card, HStack, Icon, VStack, type IconName } from '@/design-system'

interface Props {
  icon: IconName
  heading: string
  onPress?: () => void
  children: ReactNode
}

export function ConsultationMethodCard({ icon, heading, onPress, children }: Props) {
  return (
    <Card onPress={onPress}>
      <HStack gap="$px12" sx={{ alignItems: 'center', marginBottom: '$px12' }}>
        <Icon visual={icon} size="size32" color="action500" />
        <BaseText weight="medium" sx={{ flex: 1 }}>
          {heading}
        </BaseText>
        <Icon visual="ArrowRightAlt" size="size16" color="grey500" />
      </HStack>
      <VStack gap="$px4">{children}</VStack>
    </Card>
  )
}

/**
 * The bullet is hidden from screen readers, which would otherwise announce it before each text.
 * The flexible width makes a long text wrap beside the bullet instead of below it.
 */
export const ConsultationMethodBulletPoint = ({ text }: { text: string }) => (
  <HStack gap="$px8" sx={{ alignItems: 'flex-start' }}>
    <BaseText aria-hidden size="size14" weight="bold" color="grey800">
      •
    </BaseText>
    <BaseText size="size14" color="grey800" sx={{ flex: 1 }}>
      {text}
    </BaseText>
  </HStack>
)
