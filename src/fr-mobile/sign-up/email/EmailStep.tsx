import type { ComponentProps } from 'react'
import { OnboardingEmail } from '@/features/onboarding/OnboardingEmail'
import { useLanguage } from '@/foundation/texts'
import { languageNames } from '@/shared/common-mobile/language/LanguageList'
import { useFrNavigation } from '../../typed'

type Props = Pick<ComponentProps<typeof OnboardingEmail>, 'memberType' | 'token' | 'progress' | 'onSubmit'>

/** The e-mail form, where newcomers can also change the language. */
export function EmailStep(props: Props) {
  const navigation = useFrNavigation()
  return (
    <OnboardingEmail
      {...props}
      languageMenuItem={languageNames[useLanguage()]}
      onPressLanguageMenuItem={() => navigation.navigate('LanguageChoice')}
    />
  )
}
