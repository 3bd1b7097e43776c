import { useWindowDimensions } from 'react-native'
import { useGetUserQuery } from '@/api-sdk/ca/profile'
import { useCurrentUserId } from '@/api-sdk/core'
import { Screen, Text } from '@/design-system'
import { HomeTumbitFace } from '@/shared/common-mobile/home/HomeTumbitFace'
import { useT } from '../typed'

/** The bar's margins and gaps, and the face. */
const TAKEN_WIDTH = 100

export function GreetingBar() {
  const t = useT()
  const maxWidth = useWindowDimensions().width - TAKEN_WIDTH
  // The address stands in for the first name, which a new member hasn't given yet.
  const email = useGetUserQuery(useCurrentUserId()).data?.email
  const greeting = email && (
    <Text weight="medium" color="grey800" textAlign="right" sx={{ maxWidth }}>
      {t('app:tabTitleHome', { firstName: email })}
    </Text>
  )
  return <Screen.Nav backgroundColor="white" leftItem={<HomeTumbitFace />} rightItem={greeting} />
}
