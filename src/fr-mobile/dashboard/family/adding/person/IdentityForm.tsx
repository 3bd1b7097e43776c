import { useState } from 'react'
import { useRawApi } from '@/api-sdk/core'
import { isChildPossiblyAlreadyEnrolled } from '@/api-sdk/fr/beneficiary/adding'
import type { EnrollmentType } from '@/api-sdk/fr/enums/members'
import { BottomSheet, Button, DateInput, Text, TextInput, VStack } from '@/design-system'
import { getAge, readToday } from '@/foundation/dates'
import { useForm } from '@/shared/common-mobile/forms/useForm'
import { InlineLink } from '@/shared/common-mobile/screens/InlineLink'
import { isBirthDate } from '../../../../identity/fieldChecks'
import { SSN_FORMAT } from '../../../../identity/masks'
import { validateBirthDate, validateFirstName, validateLastName } from '../../../../identity/personValidators'
import {
  useTmpBeneficiary,
  useTmpBeneficiaryUpdate,
  type TmpBeneficiary,
} from '../../../../store/tmpBeneficiary'
import { useFrNavigation, useT } from '../../../../typed'
import { useContactUs } from '../../../help/support-chat/useContactUs'
import { AddBeneficiaryWrapper } from '../AddBeneficiaryWrapper'
import { afterIdentity, identityOf } from '../steps'
import { useAfterAdding } from '../useAfterAdding'
import { useFindLeaving, useFindNewcomer, useWasCovered } from '../useFamily'
import { ssnProblem } from '../../ssnRule'

const TEXTS = 'onboarding:addBeneficiaryIdentityScreen'

interface Props {
  type: EnrollmentType
  /** What the member had entered at an earlier visit. */
  draft?: TmpBeneficiary
  /** The first age at which a child is too old. */
  childAgeLimit?: number
  /** They join the member's own contract and no company's, which the member may have beside it. */
  isIndividual: boolean
  /** Up to which age such a plan takes a partner. */
  maxEnrollmentAge?: number | null
}

type Day = string | null | undefined

export function IdentityForm({ type, draft, childAgeLimit, isIndividual, maxEnrollmentAge }: Props) {
  const t = useT()
  const navigation = useFrNavigation()
  const api = useRawApi()
  const stored = useTmpBeneficiary()
  const update = useTmpBeneficiaryUpdate()
  const findLeaving = useFindLeaving()
  const findNewcomer = useFindNewcomer()
  const wasCovered = useWasCovered()
  const showNext = useAfterAdding()
  const contactUs = useContactUs()
  const [wantsExtension, setWantsExtension] = useState(false)
  const [isWarning, setIsWarning] = useState(false)
  const isChild = type === 'child'

  const isTooOld = (day: Day) => isChild && isBirthDate(day) && getAge(day) >= (childAgeLimit ?? Infinity)
  const isExtended = (day: Day) => wantsExtension && isTooOld(day)

  const form = useForm({
    initialValues: {
      firstName: draft?.firstName ?? '',
      lastName: draft?.lastName ?? '',
      birthDate: draft?.birthDate as Day,
      ssn: isChild ? '' : (draft?.ssn ?? ''),
      proofLink: '',
      extensionEnd: undefined as Day,
    },
    rules: {
      firstName: (name) => validateFirstName(name, t).error,
      lastName: (name) => validateLastName(name, t).error,
      birthDate: (birthDate) =>
        validateBirthDate(
          {
            birthDate,
            beneficiaryEnrollmentType: type,
            primaryIsIndividual: isIndividual,
            healthPlanMaxEnrollmentAge: maxEnrollmentAge,
            healthPlanMaxChildAge: wantsExtension ? null : childAgeLimit,
          },
          t,
        ),
      ssn: (ssn, { birthDate }) => ssn !== '' && ssnProblem(ssn, birthDate, t),
      proofLink: (link, { birthDate }) =>
        isExtended(birthDate) &&
        !/^https?:\/\/\S+$/.test(link.trim()) &&
        t(`${TEXTS}.extension.proofInvalid`),
      extensionEnd: (day, { birthDate }) =>
        isExtended(birthDate) && (!day || day <= readToday()) && t(`${TEXTS}.extension.endInvalid`),
    },
    async onSubmit(values) {
      if (await isChildPossiblyAlreadyEnrolled(api, { enrollmentType: type, ...namedIn(values) }))
        setIsWarning(true)
      else if (navigation.isFocused()) goOn(values)
    },
  })

  function goOn(values: typeof form.values) {
    const named = namedIn(values)
    const next = afterIdentity(type, named.birthDate)
    const resumesDraft = draft && !stored.firstName && identityOf(draft) === identityOf(named)
    update({
      ...(resumesDraft && draft),
      ...named,
      ...(next !== 'AddBeneficiaryChildSSN' && { ssn: values.ssn.toUpperCase() || undefined }),
      childBeneficiaryEligibilityExtension:
        isExtended(named.birthDate) && values.extensionEnd
          ? {
              hasEligibilityExtension: true,
              eligibilityExtensionProofLink: values.proofLink.trim(),
              eligibilityExtensionEndDate: values.extensionEnd,
            }
          : undefined,
    })
    setIsWarning(false)
    // Another first day would be agreed to here and not be sent: the one that counts is shown instead.
    const added = findNewcomer(named)
    if (added) return showNext(added)
    navigation.navigate(findLeaving(named) || wasCovered(named) ? 'AddBeneficiaryError' : next)
  }

  const sendPaper = () =>
    contactUs({ page: 'add_beneficiary', initialMessage: t(`${TEXTS}.extension.message`) })

  const { birthDate, firstName } = form.values
  return (
    <AddBeneficiaryWrapper
      emoji={isChild ? '🧸' : '💞'}
      title={t(`${TEXTS}.title.${isChild ? 'child' : 'partner'}`)}
      footer={
        <Button progress={form.isSending} onPress={form.submit}>
          {t('onboarding:addBeneficiary.continue')}
        </Button>
      }
    >
      <TextInput {...form.text('firstName')} label={t(`${TEXTS}.firstName`)} autoCorrect={false} />
      <TextInput {...form.text('lastName')} label={t(`${TEXTS}.lastName`)} autoCorrect={false} />
      <DateInput {...form.date('birthDate')} label={t(`${TEXTS}.birthDate`)} />
      {!isChild && <TextInput {...form.text('ssn')} label={t(`${TEXTS}.ssn`)} mask={SSN_FORMAT} />}
      {isTooOld(birthDate) && !wantsExtension && (
        <Button variant="plain" onPress={() => setWantsExtension(true)}>
          {t(`${TEXTS}.extension.link`)}
        </Button>
      )}
      {isExtended(birthDate) && (
        <>
          <Text color="grey800">{t(`${TEXTS}.extension.explanation`)}</Text>
          <TextInput
            {...form.text('proofLink')}
            label={t(`${TEXTS}.extension.proof`)}
            autoCapitalize="none"
            autoCorrect={false}
          />
          <Text color="grey800">
            {t.rich(`${TEXTS}.extension.onPaper`, { contactLink: <InlineLink onPress={sendPaper} /> })}
          </Text>
          <DateInput {...form.date('extensionEnd')} label={t(`${TEXTS}.extension.end`)} />
        </>
      )}
      <BottomSheet.Modal
        visible={isWarning}
        title={t(`${TEXTS}.doubleCoverage.title`, { firstName })}
        message={t(`${TEXTS}.doubleCoverage.message`)}
        onClose={() => setIsWarning(false)}
        footer={
          <VStack gap="$px8">
            <Button onPress={() => goOn(form.values)}>{t(`${TEXTS}.doubleCoverage.addAnyway`)}</Button>
            <Button variant="secondary" onPress={() => setIsWarning(false)}>
              {t(`${TEXTS}.doubleCoverage.correct`)}
            </Button>
          </VStack>
        }
      />
    </AddBeneficiaryWrapper>
  )
}

const namedIn = (values: { firstName: string; lastName: string; birthDate: Day }) => ({
  firstName: values.firstName.trim(),
  lastName: values.lastName.trim(),
  birthDate: values.birthDate ?? '',
})
