import type { ReactNode } from 'react'
import { A, Screen, Text, TextInput, VStack } from '@/design-system'
import { useForm } from '@/shared/common-mobile/forms/useForm'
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
  const form = useForm({
    initialValues: { email: '' },
    // Keyboards add a blank after a word that they complete.
    rules: { email: (email) => !isEmailValid(email.trim()) && t('onboardingFeature:validationError.email') },
    disabled: progress,
    onSubmit: ({ email }) => props.onSubmit(email.trim()),
  })

  function edit(email: string) {
    form.set({ email })
    props.setApiError?.(undefined)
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
      disabled={!form.isValid}
      onSubmit={form.submit}
      {...{ apiError, progress, footer }}
    >
      <TextInput
        {...form.text('email')}
        aria-label={t(`${texts}.title`)}
        helpText={t.rich(
          memberType === 'beneficiary' ? `${texts}.helpText.individual` : `${texts}.helpText.employee`,
        )}
        inputMode="email"
        autoComplete="email"
        autoCapitalize="none"
        autoCorrect={false}
        spellCheck={false}
        // A correction made now would be lost: the account gets the address that is being checked.
        editable={!progress}
        onChange={edit}
      />
      <OnboardingEmailFiller setEmail={edit} />
    </StepForm>
  )
}
