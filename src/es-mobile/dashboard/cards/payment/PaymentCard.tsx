import { StyleSheet, View } from 'react-native'
import { colors, Icon, Tag, Text } from '@/design-system'
import { Blur } from '@/platform/Blur'
import { Fur } from '@/shared/common-mobile/insurance-card/Fur'
import { useT } from '../../../typed'

interface Props {
  lastFourDigits?: string | null
  isLocked?: boolean | null
}

export function PaymentCard({ lastFourDigits, isLocked }: Props) {
  const t = useT()
  return (
    <View style={styles.card}>
      <View aria-hidden style={StyleSheet.absoluteFill}>
        <Fur from={colors.action100} to={colors.action50} />
      </View>
      <View style={styles.row}>
        <Icon visual="KivoLogo" variant="action" size="size40" />
      </View>
      <View style={styles.row}>
        <Text size="size16" weight="medium" color="action700">{`•• ${lastFourDigits ?? ''}`}</Text>
        <View accessible role="img" aria-label="Mastercard" style={styles.logo}>
          <View style={[styles.disc, styles.leftDisc]} />
          <View style={[styles.disc, styles.rightDisc]} />
        </View>
      </View>
      {isLocked && (
        <View style={styles.lock}>
          <Blur />
          <View>
            <Tag color="negative" icon="Lock">
              {t('app:paymentProfile.cardDetails.locked')}
            </Tag>
          </View>
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  card: {
    width: '100%',
    maxWidth: 400,
    aspectRatio: 339 / 213,
    alignSelf: 'center',
    padding: 20,
    justifyContent: 'space-between',
    overflow: 'hidden',
    borderRadius: 12,
    boxShadow: '0 4px 12px rgba(0, 0, 0, 0.12)',
  },
  row: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between' },
  logo: { width: 64, height: 38 },
  disc: { position: 'absolute', width: 38, height: 38, borderRadius: 19 },
  leftDisc: { left: 0, backgroundColor: '#eb001b' },
  rightDisc: { right: 0, backgroundColor: '#f79e1b', opacity: 0.85 },
  lock: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
})
