import { useState } from 'react'
import { ListItem } from '@/design-system'
import { useT } from '../typed'
import { useSendOrTell } from './useSendOrTell'

interface Props {
  title: string
  subtitle: string
  /** What the server holds. */
  value: boolean
  onChange(value: boolean): Promise<unknown>
}

/** While a change is on its way the row says so. A refused one turns the switch back, and tells. */
export function SettingSwitch({ title, subtitle, value, onChange }: Props) {
  const t = useT()
  const [wanted, setWanted] = useState(value)
  const { send, isSending } = useSendOrTell(t('walkingChallenge:playerSettings.failed'))

  const change = (changed: boolean) =>
    send(() => {
      setWanted(changed)
      return onChange(changed)
    })
  return (
    <ListItem
      title={title}
      subtitle={isSending ? t('walkingChallenge:playerSettings.saving') : subtitle}
      optionProps={{
        type: 'switch',
        value: isSending ? wanted : value,
        onChange: (changed) => void change(changed),
      }}
    />
  )
}
