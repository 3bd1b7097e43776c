/*
 * A row with a switch that sends its change at once and tells how it went. While the change is
 * under way the row shows the value asked for; afterwards it shows `isVisible` from the props
 * again, so a failed change falls back by itself.
 */
import { useState } from 'react'
import { ListItem, showToast } from '@/design-system'
import { useSendGuard } from '@/foundation/useSendGuard'
import { tellFailure } from '../forms/failures'
import { useT } from './typed'

interface Props {
  firstName: string
  /** Says in words what the server holds. */
  status: string
  isVisible: boolean
  /**
   * Must reject on failure, since a promise that resolves brings up the success message.
   */
  onChange(isVisible: boolean): Promise<unknown>
}

/** Each row waits for its own answer, so that two relatives can be changed at once. */
export function RelativeSwitch({ firstName, status, isVisible, onChange }: Props) {
  const t = useT()
  const { guard, isSending } = useSendGuard()
  // Read only while sending, and set anew at the start of each change, so it needn't follow later
  // props.
  const [wanted, setWanted] = useState(isVisible)

  async function changePrivacySettingForBeneficiary(value: boolean) {
    setWanted(value)
    try {
      await onChange(value)
      showToast({
        variant: 'positive',
        message: t('userProfile:profile.privacySettings.whoseCaresCanISee.success'),
      })
    } catch (error) {
      tellFailure(error, t('userProfile:profile.privacySettings.whoseCaresCanISee.error'))
    }
  }

  return (
    <ListItem
      title={firstName}
      subtitle={isSending ? t('userProfile:profile.privacySettings.loading') : status}
      optionProps={{
        type: 'switch',
        value: isSending ? wanted : isVisible,
        onChange: (value) => guard(() => changePrivacySettingForBeneficiary(value)),
      }}
    />
  )
}
