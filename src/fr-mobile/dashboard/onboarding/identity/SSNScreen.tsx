import { useState } from 'react'
import { isValidSsn } from '@/api-sdk/fr/ssn'
import { Button, SwitchNext, TextInput } from '@/design-system'
import { OnboardingFieldFiller } from '@/features/onboarding/fillers'
import { StepForm } from '@/features/onboarding/StepForm'
import { useForm } from '@/shared/common-mobile/forms/useForm'
import { isTemporarySsn } from '../../../identity/family'
import { NTT_FORMAT } from '../../../identity/masks'
import { validateNTT, validateSSN } from '../../../identity/personValidators'
import { SsnInput } from '../../../identity/SsnInput'
import { useOpen, useT } from '../../../typed'
import { NEW_MEMBER_HELP, OnboardingScreenHelpButton } from '../OnboardingScreenHelpButton'
import { useResumeState } from '../useResumeOnboardingStateQuery'
import { changesByNumber } from './changes'
import { generateRandomSSN } from './generateRandomSSN'
import { useSaveNumber } from './useSaveNumber'

const TEXTS = 'onboarding:onboardingSSNScreen'

/** In a temporary number, the employer's nine digits follow the first one. */
const sirenIn = (ntt: string) => ntt.slice(1, 10)

/** Somebody new to France has only a temporary number at first. */
export default function EmployeeOnboardingSSN() {
  const t = useT()
  const open = useOpen()
  const known = useResumeState()
  const { saveNumber, ...step } = useSaveNumber()
  const { ssn: knownSsn, ntt: knownNtt } = known.insuranceProfile ?? {}
  const [isTemporary, setIsTemporary] = useState(!knownSsn && Boolean(knownNtt))

  const form = useForm({
    initialValues: { ssn: knownSsn ?? '', ntt: knownNtt ?? '', nttIncludesSiren: false },
    rules: {
      ssn: (ssn) => !isTemporary && validateSSN(ssn, undefined, t).error,
      ntt: (ntt, { nttIncludesSiren }) =>
        isTemporary &&
        (isTemporarySsn(ntt)
          ? validateSSN(ntt, undefined, t)
          : validateNTT(ntt, nttIncludesSiren ? sirenIn(ntt) : null, t)
        ).error,
    },
    onSubmit({ ssn, ntt, nttIncludesSiren }) {
      // Social Security has temporary numbers of its own. They are written like the lasting ones.
      const isOfEmployer = !isTemporarySsn(ntt) && (nttIncludesSiren || !isValidSsn(ntt))
      const typed =
        isTemporary && isOfEmployer
          ? { ntt, nttIncludesSiren }
          : { ssn: isTemporary ? ntt : ssn, nttIncludesSiren: false }
      return saveNumber(changesByNumber(known, typed))
    },
  })

  return (
    <StepForm
      {...step}
      emoji="🪪"
      title={t(isTemporary ? `${TEXTS}.temporary.title` : `${TEXTS}.title`)}
      description={t(isTemporary ? `${TEXTS}.temporary.description` : `${TEXTS}.description`)}
      navRightItem={<OnboardingScreenHelpButton helpSection={NEW_MEMBER_HELP} />}
      onSubmit={form.submit}
    >
      {isTemporary ? (
        <>
          <TextInput
            {...form.text('ntt')}
            label={t(`${TEXTS}.temporary.label`)}
            mask={NTT_FORMAT}
            autoCapitalize="characters"
            helpText={t(`${TEXTS}.temporary.help`)}
            onHelpTextPress={open('NTTInfoModal')}
          />
          <SwitchNext
            label={t(`${TEXTS}.temporary.includesSiren`)}
            checked={form.values.nttIncludesSiren}
            onChange={(nttIncludesSiren) => form.set({ nttIncludesSiren })}
          />
        </>
      ) : (
        <SsnInput {...form.text('ssn')} />
      )}
      <Button variant="plain" onPress={() => setIsTemporary(!isTemporary)}>
        {t(isTemporary ? `${TEXTS}.temporary.leave` : `${TEXTS}.temporary.cta`)}
      </Button>
      <OnboardingFieldFiller fillValue={() => form.set({ ssn: generateRandomSSN() })} />
    </StepForm>
  )
}
