import { useEffect, useState } from 'react'
import { EMAIL_TAKEN_ERROR_CODE, isApiError, type Id } from '@/api-sdk/core'
import { Button, ListItem, TextButton, TextInput } from '@/design-system'
import { useLatest } from '@/foundation/hooks'
import { DONE } from '@/foundation/useSendGuard'
import { isEmailValid } from '@/foundation/validation'
import { useForm } from '../../forms/useForm'
import { usePreventNavigatingBack } from '../../navigation/usePreventNavigatingBack'
import { LoadingScreenContainer } from '../../screens/LoadingScreenContainer'
import { StepPage } from '../../screens/StepPage'
import { useT } from './typed'

const TEXTS = 'userProfile:profile.addDependent.invite'

export interface Partner {
  id: Id
  firstName: string
  email?: string | null
  gender?: string | null
}

interface Props {
  /** The partner's user record, as the family list has it now. */
  partner: Partner | undefined
  /** The list is being loaded, or another screen lies above: a missing partner means nothing yet. */
  isWaiting: boolean
  hideBackButton?: boolean
  inviteDependent(invitation: { dependentId: Id; inviteEmail: string }): Promise<unknown>
  /** Gets the address that was invited, false if none was, and nothing when there is nobody to invite. */
  onLeave(partnerJustInvited?: string | false): void
}

export function DependentInvite({ partner, isWaiting, ...props }: Props) {
  // Once invited, the reloaded partner has an address. Leaving a second time for that would wipe the notice.
  const [invitee, setInvitee] = useState<Partner>()
  if (!invitee && partner && !partner.email) setInvitee(partner)

  const hasNobody = !invitee && !isWaiting
  const onLeave = useLatest(props.onLeave)
  useEffect(() => {
    if (hasNobody) onLeave.current()
  }, [hasNobody, onLeave])

  return invitee ? <InviteForm partner={invitee} {...props} /> : <LoadingScreenContainer />
}

type FormProps = Omit<Props, 'partner' | 'isWaiting'> & { partner: Partner }

function InviteForm({ partner, hideBackButton, inviteDependent, onLeave }: FormProps) {
  const t = useT()
  const form = useForm({
    initialValues: { email: '' },
    rules: { email: (email) => !isEmailValid(email.trim()) && (!email || t(`${TEXTS}.emailInvalid`)) },
    refusals: {
      email: (failure) =>
        isApiError(failure) && failure.kivocode === EMAIL_TAKEN_ERROR_CODE
          ? t('app:errorEmailAlreadyTaken')
          : t('app:errorGeneric'),
    },
    async onSubmit({ email }) {
      const inviteEmail = email.trim()
      await inviteDependent({ dependentId: partner.id, inviteEmail })
      onLeave(inviteEmail)
      return DONE
    },
  })
  const isBusy = form.isSending || form.isDone
  const skip = () => onLeave(false)

  return (
    <StepPage
      emoji="💌"
      title={t(`${TEXTS}.title`, { dependentName: partner.firstName })}
      subtitle={t(`${TEXTS}.subtitle`)}
      leftItem={hideBackButton ? null : undefined}
      rightItem={
        <TextButton disabled={isBusy} onPress={skip}>
          {t(`${TEXTS}.buttonDoNotInvite`)}
        </TextButton>
      }
      footer={
        <Button disabled={!form.isValid} progress={isBusy} onPress={form.submit}>
          {t(`${TEXTS}.buttonInvite`)}
        </Button>
      }
    >
      {hideBackButton && <BackSkips onBack={() => !isBusy && skip()} />}
      <TextInput
        {...form.text('email')}
        label={t(`${TEXTS}.email`)}
        placeholder={t(`${TEXTS}.emailPlaceHolder`)}
        keyboardType="email-address"
        textContentType="emailAddress"
        autoCapitalize="none"
        autoCorrect={false}
        clearButtonMode="while-editing"
      />
    </StepPage>
  )
}

/** Back leaves as the button does: the profile still has to tell that somebody was added. */
function BackSkips({ onBack }: { onBack(): void }) {
  usePreventNavigatingBack({ customAndroidHandler: onBack })
  return null
}

/** The profile's row, for a partner without an address. */
export function UserProfileDependentInvitePartnerButton(props: { partner?: Partner; onPress(): void }) {
  const t = useT()
  const { partner, onPress } = props
  if (!partner || partner.email) return null
  return (
    <ListItem
      decorProps={{ type: 'icon', visual: 'Email', variant: 'orange-to-purple', size: 'size32' }}
      title={t('userProfile:profile.tab.dependentInvitePartner', { partnerName: partner.firstName })}
      subtitle={t('userProfile:profile.tab.dependentInvitePartnerSubtitle', { context: partner.gender })}
      onPress={onPress}
    />
  )
}
