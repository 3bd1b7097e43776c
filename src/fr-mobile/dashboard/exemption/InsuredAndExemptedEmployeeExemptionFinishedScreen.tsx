import { Alert, Button, Text } from '@/design-system'
import { useT, type FrScreen } from '../../typed'
import { AccountButton } from '../onboarding/previous-cover/AccountButton'
import { SignedStep } from './SignedStep'
import { useGeneratedProof } from './useGeneratedProof'

const TEXTS = 'onboarding:insuredAndExemptedEmployeeExemptionFinishedScreen'

export default function InsuredAndExemptedEmployeeExemptionFinished({
  navigation,
}: FrScreen<'InsuredAndExemptedEmployeeExemptionFinished'>) {
  const t = useT()
  const { isDone, hasFailed, retry } = useGeneratedProof()
  return (
    <SignedStep
      emoji="👌"
      title={t(`${TEXTS}.title`)}
      footer={
        hasFailed ? (
          <>
            <Button size="lg" onPress={retry}>
              {t('app:cta.retry')}
            </Button>
            {/* Whoever stands at the pharmacy needs their card, whatever becomes of the proof. */}
            <AccountButton />
          </>
        ) : (
          <Button size="lg" progress={!isDone} onPress={() => navigation.navigate('Dashboard')}>
            {t(`${TEXTS}.cta`)}
          </Button>
        )
      }
    >
      <Text>{t(`${TEXTS}.body.paragraph.first`)}</Text>
      {hasFailed && <Alert variant="negative" description={t(`${TEXTS}.failed`)} />}
    </SignedStep>
  )
}
