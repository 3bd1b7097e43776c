import { Button, HStack, Plimsy, Text, VStack, type ButtonProps } from '@/design-system'

const pictures = {
  'plimsy-button': <Plimsy visual="plimsy" color="green" size={72} />,
  'interrogative-plimsy': (
    <HStack aria-hidden>
      <Plimsy size={72} sx={{ marginLeft: '$px24' }} />
      <Text size="size24" weight="medium" color="action700">
        ?
      </Text>
    </HStack>
  ),
  'double-question-mark': <Plimsy color="indigo" size={56} />,
}

interface Props extends Pick<ButtonProps, 'onPress' | 'disabled' | 'progress'> {
  variant?: keyof typeof pictures
  title: string
  actionTitle: string
}

export function PlimsyWithLink({ variant = 'plimsy-button', title, actionTitle, ...button }: Props) {
  return (
    <VStack gap="$px8" sx={{ alignItems: 'center' }}>
      {pictures[variant]}
      <Text color="grey700" textAlign="center">
        {title}
      </Text>
      <Button variant="secondary" size="md" {...button}>
        {actionTitle}
      </Button>
    </VStack>
  )
}
