import { useState, type ReactNode } from 'react'
import { A, Screen, Text, TextInput, VStack } from '@/design-system'
import { useSitePages } from '@/shared/common-mobile/public-site/sitePages'
import { isEmailValid } from '@/foundation/validation'
import { OnboardingEmailFiller } from './fillers'
import { StepForm } from './StepForm'
import { useT } from './typed'

const texts = 'onboardingFeature:onboardingEmailScreen'

interface Props {
  memberType: 'employee' | 'beneficiary' | 'exempted'
  /** With the invitation's token, the form links to the prices of its offer. */
  token?: string
  progress?: boolean
  apiError?: ReactNode
  /** Called when the address is edited. */
  setApiError?(error: undefined): void
  languageMenuItem?: string
  onPressLanguageMenuItem?(): void
  onSubmit(email: string): void
}

export function OnboardingEmail(props: Props) {
  const { memberType, token, progress, apiError, languageMenuItem, onPressLanguageMenuItem } = props
  const t = useT()
  const pages = useSitePages()
  const [typed, setTyped] = useState('')
  // Keyboards add a blank after a word that they complete.
  const email = typed.trim()
  const isValid = isEmailValid(email)

  function edit(text: string) {
    setTyped(text)
    props.setApiError?.(undefined)
  }

  function submit() {
    if (isValid && !progress) props.onSubmit(email)
  }

  const footer = (
    <VStack gap="$px12" sx={{ alignItems: 'center' }}>
      <A href={pages.help}>{t(`${texts}.helpLink`)}</A>
      {token ? (
        <Text size="size14" color="grey700" textAlign="center">
          {t.rich(`${texts}.pricesAndGuarantees`, { discoverLink: <A href={pages.offer(token)} /> })}
        </Text>
      ) : null}
    </VStack>
  )
  return (
    <StepForm
      emoji="💌"
      title={t(`${texts}.title`)}
      navRightItem={
        languageMenuItem ? (
          <Screen.NavButton text={languageMenuItem} onPress={onPressLanguageMenuItem} />
        ) : null
      }
      disabled={!isValid}
      onSubmit={submit}
      {...{ apiError, progress, footer }}
    >
      <TextInput
        aria-label={t(`${texts}.title`)}
        helpText={t.rich(
          memberType === 'beneficiary' ? `${texts}.helpText.individual` : `${texts}.helpText.employee`,
        )}
        inputMode="email"
        autoComplete="email"
        autoCapitalize="none"
        autoCorrect={false}
        spellCheck={false}
        enterKeyHint="next"
        // A correction made now would be lost: the account gets the address that is being checked.
        editable={!progress}
        value={typed}
        onChange={edit}
        onSubmitEditing={submit}
      />
      <OnboardingEmailFiller setEmail={edit} />
    </StepForm>
  )
}
