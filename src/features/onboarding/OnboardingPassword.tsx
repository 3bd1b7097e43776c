import { useState, type ReactNode } from 'react'
import { A, PasswordInput, Text } from '@/design-system'
import { useSitePages } from '@/shared/common-mobile/public-site/sitePages'
import { StepForm } from './StepForm'
import { useT } from './typed'

interface Props {
  progress?: boolean
  apiError?: ReactNode
  isExempt?: boolean
  isDisabled?: boolean
  navigateToPrivacyPolicy(): void
  onSubmit(password: string): void
}

export function OnboardingPassword(props: Props) {
  const { progress, apiError, isExempt, isDisabled, navigateToPrivacyPolicy, onSubmit } = props
  const t = useT()
  const pages = useSitePages()
  const [{ password, isStrong }, setTyped] = useState({ password: '', isStrong: false })
  const disabled = isDisabled || !isStrong

  function submit() {
    if (!disabled && !progress) onSubmit(password)
  }

  const footer = (
    <Text size="size14" color="grey700" textAlign="center">
      {t.rich('onboardingFeature:onboardingPasswordScreen.legalText', {
        privacyLink: <A onPress={() => navigateToPrivacyPolicy()} />,
        termsLink: <A href={pages.terms} />,
      })}
    </Text>
  )
  return (
    <StepForm
      emoji="😌"
      title={t('onboardingFeature:onboardingPasswordScreen.title')}
      navTitle={isExempt ? t('onboardingFeature:exemptMyself') : undefined}
      onSubmit={submit}
      {...{ apiError, disabled, progress, footer }}
    >
      <PasswordInput
        label={t('onboardingFeature:onboardingPasswordScreen.body.label.password')}
        strengthCheck
        autoComplete="new-password"
        enterKeyHint="go"
        value={password}
        onChange={(text, isValid) => setTyped({ password: text, isStrong: isValid })}
        onSubmitEditing={submit}
      />
    </StepForm>
  )
}
