/*
 * Shows either the language switcher or a button that leads to the preferences and names the
 * environment and language in use. The button appears when `useIsWhitelisted` accepts the
 * configured addresses or when dogfooding is switched on in the preferences; one of the two is
 * enough.
 */
import { Icon, PressArea, Text } from '@/design-system'
import { useLanguage } from '@/foundation/texts'
import { useConfig } from '../config/ConfigProvider'
import { LanguageSwitcher } from '../language/LanguageSwitcher'
import { usePreferences } from '../store/preferences'
import { useIsWhitelisted } from '../trusted-network/useIsWhitelisted'
import { useT } from '../typed'

interface ConfigButtonProps {
  /**
   * A single string, because the label is made with `toUpperCase`. Separate JSX pieces would
   * arrive as an array, so the caller builds one template: `(prod) fr` is shown as (PROD) FR.
   */
  children: string
  bold?: boolean
  onPress(): void
}

export function ConfigButton({ children, bold, onPress }: ConfigButtonProps) {
  const t = useT()
  const label = children.toUpperCase()
  // The visible label alone doesn't say where the button leads, so the spoken name puts the title
  // of the preferences before it.
  return (
    <PressArea
      aria-label={`${t('app:preferences.title')}, ${label}`}
      onPress={onPress}
      sx={{ flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 44, borderRadius: 12 }}
    >
      <Text size="size12" weight={bold ? 'bold' : 'regular'}>
        {label}
      </Text>
      <Icon visual="Settings" size="size32" />
    </PressArea>
  )
}

/** Members choose their language here. Staff get the way to their preferences instead. */
export function ConfigOrLanguageSwitcher({ onOpenPreferences }: { onOpenPreferences(): void }) {
  const { env, TRUSTED_IPS } = useConfig()
  const language = useLanguage()
  const isInOffice = useIsWhitelisted(TRUSTED_IPS)
  const { isDogfoodEnabled } = usePreferences()

  if (!isInOffice && !isDogfoodEnabled) return <LanguageSwitcher />
  return (
    <ConfigButton bold={env === 'prod'} onPress={onOpenPreferences}>{`(${env}) ${language}`}</ConfigButton>
  )
}
