import { useDependentsQuery } from '@/api-sdk/be/family'
import { Button, Paragraph } from '@/design-system'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { isRepayable } from '../../../member/debts'
import { useIsCareHidden } from '../../../member/forWhom'
import { useDependentsFirstNames } from '../../../member/useDependentsFirstNames'
import { useFamilyBalance } from '../../../member/useFamilyBalance'
import { BeErrorScreen } from '../../../screens/BeErrorScreen'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { useOpen, useT, type BeScreen } from '../../../typed'
import { OverpaymentDetails } from './OverpaymentDetails'
import { balanceOf } from './overpaymentInfo'

export default function OverpaymentDetailsScreen({ route }: BeScreen<'OverpaymentDetails'>) {
  const t = useT()
  const open = useOpen()
  // A notification tells of a debt that the cache doesn't know yet.
  // Of one that it knows, a part may have been withheld since.
  const { balance: family, query } = useFamilyBalance({ refetchOnMount: 'always' })
  const { error, isFetchedAfterMount, refetch } = query
  const balance = balanceOf(family, route.params.userId)
  const isHidden = useIsCareHidden(route.params.userId)
  const firstName = useDependentsFirstNames().userFirstNames.get(Number(route.params.userId))
  const people = useDependentsQuery({ includeAllPolicies: true })
  const shown = useDependentsQuery({ usePrivacySettings: true, includeAllPolicies: true })

  if (!isFetchedAfterMount) return <LoadingScreenContainer />
  if (balance && isRepayable(balance)) return <OverpaymentDetails balance={balance} />
  if (error) return <BeErrorScreen error={error} onPress={refetch} showLogoutButton={false} />
  // The balance leaves out a person whose care is hidden, and so tells nothing of their debt.
  if (!balance && !(people.data && shown.data)) return <PendingPage queries={[people, shown]} />
  const outcome = !balance && isHidden && firstName ? 'hidden' : 'none'
  return (
    <ScreenContainer
      title={t(`app:overpayment.details.${outcome}.title`)}
      footerElement={
        <Button size="lg" onPress={open('Home')}>
          {t('app:overpayment.cardOverpaymentSuccessfulScreen.cta')}
        </Button>
      }
    >
      <Paragraph size="size16">{t(`app:overpayment.details.${outcome}.paragraph`, { firstName })}</Paragraph>
    </ScreenContainer>
  )
}
