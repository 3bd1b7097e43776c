import { StackActions } from '@react-navigation/native'
import { useEffect } from 'react'
import { useEyewearOrdersQuery } from '@/api-sdk/fr/glassesOrders'
import { Button, EmptyPlaceholder, Screen } from '@/design-system'
import { newestFirst } from '@/foundation/dates'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { useT, type FrScreen } from '../../../../typed'

/** Gives its place to the member's latest order that has arrived. Those of children don't count. */
export default function EyewearOrderRouterScreen({ navigation }: FrScreen<'EyewearOrderRouter'>) {
  const t = useT()
  const orders = useEyewearOrdersQuery({ refetchOnMount: 'always' })
  const { data, isFetching } = orders
  const orderId = data
    ?.filter(({ status }) => status === 'delivered')
    .sort((a, b) => newestFirst(a.createdAt, b.createdAt))[0]?.id

  useEffect(() => {
    if (isFetching || orderId === undefined) return
    // The order lies in a stack of its own, which takes this screen's place as a whole.
    navigation.dispatch(
      StackActions.replace('EyewearJourney', { screen: 'EyewearOrder', params: { orderId } }),
    )
  }, [isFetching, navigation, orderId])

  if (!data) return <PendingPage queries={[orders]} />
  if (isFetching || orderId !== undefined) return <LoadingScreenContainer />
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav leftItem={<Screen.BackButton />} />
      <Screen.ScrollView>
        <EmptyPlaceholder
          icon={{ visual: 'Glasses' }}
          title={t('eyewear:order.noneDelivered.title')}
          subtitle={t('eyewear:order.noneDelivered.subtitle')}
        >
          <Button onPress={() => navigation.navigate('KivoShopOrders')}>
            {t('eyewear:order.noneDelivered.cta')}
          </Button>
        </EmptyPlaceholder>
      </Screen.ScrollView>
    </Screen.Container>
  )
}
