import type { ReactNode } from 'react'
import { A, PasswordInput, Text } from '@/design-system'
import { useForm } from '@/shared/common-mobile/forms/useForm'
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
  const form = useForm({
    initialValues: { password: '', isStrong: false },
    rules: { password: (_, { isStrong }) => !isStrong },
    disabled: isDisabled || progress,
    onSubmit: ({ password }) => onSubmit(password),
  })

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
      disabled={isDisabled || !form.isValid}
      onSubmit={form.submit}
      {...{ apiError, progress, footer }}
    >
      <PasswordInput
        {...form.text('password')}
        label={t('onboardingFeature:onboardingPasswordScreen.body.label.password')}
        strengthCheck
        autoComplete="new-password"
        enterKeyHint="go"
        onChange={(password, isStrong) => form.set({ password, isStrong })}
      />
    </StepForm>
  )
}
