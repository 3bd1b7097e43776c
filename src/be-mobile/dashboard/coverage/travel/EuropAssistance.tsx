import type { BeDependent } from '@/api-sdk/be/records/family'
import { Action, Paragraph, showToast, VStack } from '@/design-system'
import { links } from '@/platform/links'
import { useBeConfig } from '../../../config'
import { formatBelgianPhoneNumber } from '../../../formats/formats'
import { useT } from '../../../typed'
import { TravelAssistanceCard } from './TravelAssistanceCard'

/** The card numbers that the assistance asks for, and the ways to reach it. */
export function EuropAssistance({ dependents }: { dependents: BeDependent[] }) {
  const t = useT()
  const {
    TRAVEL_ASSISTANCE_NUMBER: number,
    TRAVEL_ASSISTANCE_EMAIL: helpDesk,
    TRAVEL_ASSISTANCE_CLAIM_EMAIL: claimsDesk,
  } = useBeConfig()

  async function reach(scheme: 'tel' | 'mailto', contact: string) {
    if (await links.open(`${scheme}:${contact}`)) return
    showToast({ variant: 'negative', message: t('app:travelAssistance.cannotOpen', { contact }) })
  }

  return (
    <VStack gap="$px12">
      {dependents.length ? (
        <>
          <Paragraph size="size16" color="grey700" sx={{ marginBottom: 0 }}>
            {t.rich('app:travelAssistance.information.description')}
          </Paragraph>
          <VStack role="list" gap="$px8">
            {dependents.map((dependent) => (
              <TravelAssistanceCard key={dependent.id} dependent={dependent} />
            ))}
          </VStack>
        </>
      ) : null}
      {number ? (
        <Action
          hideCaret
          title={t('app:travelAssistance.call.title')}
          subtitle={t('app:travelAssistance.call.subtitle', {
            phoneNumber: formatBelgianPhoneNumber(number),
          })}
          subtitle2={helpDesk && t('app:travelAssistance.email.subtitle', { emailAddress: helpDesk })}
          onPress={() => reach('tel', number)}
        />
      ) : null}
      {claimsDesk ? (
        <Action
          hideCaret
          title={t('app:travelAssistance.email.title')}
          subtitle={t('app:travelAssistance.email.subtitle', { emailAddress: claimsDesk })}
          onPress={() => reach('mailto', claimsDesk)}
        />
      ) : null}
    </VStack>
  )
}
