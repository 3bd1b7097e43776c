import { StyleSheet, View } from 'react-native'
import { useCurrentUser } from '@/api-sdk/fr/profile/user'
import { colors, Icon, Text } from '@/design-system'
import { Fur } from '@/shared/common-mobile/insurance-card/Fur'

export function KivoPaymentCard({ displayCardHolderName = false }: { displayCardHolderName?: boolean }) {
  const { normalizedFullName } = useCurrentUser()
  return (
    <View style={styles.card}>
      <View aria-hidden style={StyleSheet.absoluteFill}>
        <Fur from={colors.action100} to={colors.pink100} />
      </View>
      <View style={styles.logo}>
        <Icon visual="KivoLogo" variant="action" size={56} />
      </View>
      {displayCardHolderName && (
        <Text size="size16" weight="medium" numberOfLines={1} style={styles.holder}>
          {normalizedFullName}
        </Text>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  card: {
    width: 342,
    maxWidth: '100%',
    aspectRatio: 342 / 218,
    alignSelf: 'center',
    overflow: 'hidden',
    borderRadius: 16,
  },
  logo: { position: 'absolute', left: 16, top: 16 },
  holder: { position: 'absolute', left: 22, bottom: 28, width: 200 },
})
