import { RefreshControl, type RefreshControlProps } from 'react-native'
import { useThemeConfig } from '../theme/OndrelProvider'
import { colors } from '../tokens/colors'

/** A scroll view's `refreshControl`. */
export function PullToRefresh(props: RefreshControlProps) {
  const { lightScrollIndicators } = useThemeConfig().components.ScrollView
  return (
    <RefreshControl
      tintColor={lightScrollIndicators ? colors.white : colors.grey700}
      colors={[colors.action500]}
      {...props}
    />
  )
}
