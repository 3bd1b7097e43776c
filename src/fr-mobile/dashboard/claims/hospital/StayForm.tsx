import { useCurrentUserId } from '@/api-sdk/core'
import type { Beneficiary } from '@/api-sdk/fr/records/insuranceProfile'
import type { Policy } from '@/api-sdk/fr/records/policy'
import { Alert, Button, DateInput, SelectInput, TextInput, VStack } from '@/design-system'
import { fullNameOf } from '@/foundation/strings'
import { tellApart } from '@/shared/common-mobile/family/tellApart'
import { SendFailure } from '@/shared/common-mobile/forms/failures'
import { useForm } from '@/shared/common-mobile/forms/useForm'
import { useIsUnfinished } from '@/shared/common-mobile/navigation/unfinished'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { isCoveredOn } from '../../../policy/coverPeriod'
import { isMember } from '../../../policy/isMember'
import { useOtherCovers } from '../../../policy/otherCovers'
import { usePolicyBanner } from '../../../policy/usePolicyBanner'
import { useT } from '../../../typed'
import { periodRules } from '../period/period'
import { CARE_TYPES, isFaxValid, toStay, type Stay, type TypedStay } from './stay'

interface Props {
  policy: Policy
  /** Whom a stay can be for: the member may not be among them. */
  people: Beneficiary[]
  /** The others have a first insurer. */
  areSomeLeftOut: boolean
  /** Somebody keeps their cares from the member, so only what was asked for on this phone is sure to be listed. */
  mayMissRequests: boolean
  onSubmit(stay: Stay, patient: { userId: number; name: string }): unknown
}

const TEXTS = 'app:hospitalPecRequest'

export function StayForm({ policy, people, areSomeLeftOut, mayMissRequests, onSubmit }: Props) {
  const t = useT()
  const userId = useCurrentUserId()
  // Anybody else chooses the patient: a parent would ask for a child's stay under their own name, and whoever has left the
  // policy for their own under that of somebody who hasn't.
  const me = people.find((one) => isMember(one, userId))
  const isForMemberAlone = people.length === 1 && !areSomeLeftOut && me !== undefined
  const names = tellApart(people, fullNameOf)
  const period = periodRules(t)
  const otherCovers = useOtherCovers()
  /** The member may have changed jobs or retired by then. Whom else the next cover protects isn't told yet. */
  const mayGoOn = (day: string) => !otherCovers || otherCovers.some((cover) => isCoveredOn(day, cover))
  const form = useForm<TypedStay & { userId?: number }>({
    initialValues: {
      userId: isForMemberAlone ? me.userId : undefined,
      establishment: '',
      fax: '',
      careType: undefined,
      startDate: undefined,
      endDate: undefined,
    },
    // Whoever turns out to be alone on the policy isn't asked, and somebody else may turn up.
    areStored: true,
    rules: {
      userId: (id) => !id && t(`${TEXTS}.patientMissing`),
      establishment: (name) => !name.trim() && t(`${TEXTS}.establishment.error`),
      fax: (fax) => !isFaxValid(fax) && t(`${TEXTS}.fax.error`),
      careType: (type) => !type && t(`${TEXTS}.careType.error`),
      ...period,
      startDate(day, all) {
        const patient = people.find((one) => one.userId === all.userId)
        const isCovered = !day || !patient || isCoveredOn(day, policy, patient) || mayGoOn(day)
        return period.startDate?.(day, all) || (!isCovered && t(`${TEXTS}.notCovered`))
      },
    },
    onSubmit({ userId, ...typed }) {
      const stay = toStay(typed)
      const patient = people.find((one) => one.userId === userId)
      if (!stay || !patient) throw new Error('The patient has left the household')
      return onSubmit(stay, { userId: patient.userId, name: fullNameOf(patient) })
    },
  })

  const { establishment, fax } = form.values
  useIsUnfinished(Boolean(establishment || fax), form)

  // On a phone, a wrong field that opens no keyboard may stay out of sight.
  return (
    <StepPage
      banner={usePolicyBanner()}
      title={t(`${TEXTS}.title`)}
      subtitle={mayMissRequests ? t(`${TEXTS}.earlierRequests`) : undefined}
      footer={
        <>
          {form.isIncomplete && <Alert variant="negative">{t(`${TEXTS}.incomplete`)}</Alert>}
          <SendFailure failure={form.failure}>{t(`${TEXTS}.failed`)}</SendFailure>
          <Button size="lg" progress={form.isSending} onPress={form.submit}>
            {t(`${TEXTS}.send`)}
          </Button>
        </>
      }
    >
      <VStack gap="$px16">
        {!isForMemberAlone && (
          <SelectInput
            {...form.field('userId')}
            label={t(`${TEXTS}.patient`)}
            placeholder={t(`${TEXTS}.choose`)}
            iOSOnlySaveButtonLabel={t('app:cta.ok')}
            helpText={areSomeLeftOut ? t(`${TEXTS}.leftOut`) : undefined}
            items={people.map((one, index) => ({ value: one.userId, label: names[index] ?? '' }))}
          />
        )}
        <TextInput
          {...form.text('establishment')}
          label={t(`${TEXTS}.establishment.label`)}
          autoCapitalize="words"
          autoCorrect={false}
        />
        <TextInput
          {...form.text('fax')}
          label={t(`${TEXTS}.fax.label`)}
          keyboardType="phone-pad"
          autoComplete="off"
        />
        <SelectInput
          {...form.field('careType')}
          label={t(`${TEXTS}.careType.label`)}
          placeholder={t(`${TEXTS}.choose`)}
          // Without it, whoever only looks at an iPhone's wheel would have chosen its first line.
          iOSOnlySaveButtonLabel={t('app:cta.ok')}
          items={CARE_TYPES.map((value) => ({ value, label: t(`${TEXTS}.careType.${value}`) }))}
        />
        <DateInput {...form.date('startDate')} label={t(`${TEXTS}.arrival`)} />
        <DateInput
          {...form.date('endDate')}
          label={t(`${TEXTS}.departure`)}
          helpText={t(`${TEXTS}.departureHelp`)}
        />
      </VStack>
    </StepPage>
  )
}
