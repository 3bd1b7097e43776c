/*
 * Holds the common frame of a claim's alerts: an icon, a title, a text and room for buttons
 * beneath. Alerts pass their words and colour to StatusAlert and put an AlertButton among its
 * children.
 */
import type { ReactNode } from 'react'
import type { CareEventPublic } from '@/api-sdk/fr/records/careEvent'
import { Alert, BaseText, Button, Emoji, VStack, type AlertProps, type ButtonProps } from '@/design-system'
import { useT, type Open } from '../../../../typed'
import type { CareConversationOptions } from '../../../help/support-chat/openCareConversation'
import { useContactUs } from '../../../help/support-chat/useContactUs'

/**
 * What an alert about a claim needs to speak of it and to lead elsewhere; the alerts pass it on
 * whole to their buttons.
 */
export interface ClaimProps {
  careEvent: CareEventPublic
  beneficiaryFirstName?: string
  open: Open
}

interface Props extends Pick<AlertProps, 'color' | 'title' | 'icon' | 'onClose'> {
  emoji?: string
  text: ReactNode
  /** Under the text, and in line with it. */
  children?: ReactNode
}

export function StatusAlert({ emoji, text, children, ...alert }: Props) {
  // The spread comes after icon, so an icon given by the caller replaces the emoji. With neither,
  // there is no icon.
  return (
    <Alert
      icon={emoji ? <Emoji visual={emoji} /> : null}
      {...alert}
      description={
        <VStack gap="$px12">
          <BaseText color="grey800">{text}</BaseText>
          {children}
        </VStack>
      }
    />
  )
}

/** As wide as its words. Without `onPress` it is left out. */
export function AlertButton(button: ButtonProps) {
  // The caller's props come last and can override the size and the style set here.
  return button.onPress ? (
    <Button size="sm" style={{ alignSelf: 'flex-start', maxWidth: '100%' }} {...button} />
  ) : null
}

/** For what only a person can settle. */
export function ContactButton(subject: CareConversationOptions) {
  // The subject is handed over on press, so drawing the button starts no conversation.
  const contactUs = useContactUs()
  return <AlertButton onPress={() => contactUs(subject)}>{useT()('app:cta.contactUs')}</AlertButton>
}
