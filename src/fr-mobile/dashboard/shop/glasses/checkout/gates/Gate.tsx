import type { ReactNode } from 'react'
import { Alert, Button, Emoji, Text, VStack, type ButtonProps } from '@/design-system'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { useT } from '../../../../../typed'
import { EyewearCheckoutSummary } from '../EyewearCheckoutSummary'

interface Props {
  title: string
  children: ReactNode
}

/** Something outside the shop has to be settled first: there is no way on from here. */
export function Gate({ title, children }: Props) {
  const t = useT()
  return (
    <StepPage navTitle={t('kivoShop:checkout.title')} title={title}>
      <VStack gap="$px24">
        <EyewearCheckoutSummary showOptions={false} showPrescription={false} showAddress={false} />
        {children}
      </VStack>
    </StepPage>
  )
}

interface NoticeProps {
  title: string
  text: string
  /** The one place where it can be settled. Without it, all that is left is to wait. */
  button?: Pick<ButtonProps, 'children' | 'onPress'>
}

export const GateNotice = ({ title, text, button }: NoticeProps) => (
  <Alert
    variant={button ? 'warning' : 'informative'}
    icon={button ? null : <Emoji visual="⌛" size={24} />}
    title={title}
  >
    <VStack gap="$px12" sx={{ alignItems: 'flex-start' }}>
      <Text>{text}</Text>
      {button && <Button size="sm" {...button} />}
    </VStack>
  </Alert>
)
