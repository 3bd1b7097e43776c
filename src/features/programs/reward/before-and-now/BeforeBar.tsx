import { StyleSheet, View } from 'react-native'
import { colors } from '@/design-system'
import { BEFORE } from './ComplaintSlider'

const KNOB = 24

/** The slider as it stood before the programme. It can't be moved, and its heading says all. */
export const BeforeBar = () => (
  <View aria-hidden style={styles.bar}>
    <View style={styles.line} />
    <View style={styles.knob} />
  </View>
)

const styles = StyleSheet.create({
  bar: { height: KNOB, justifyContent: 'center' },
  line: { height: 4, borderRadius: 2, backgroundColor: colors.grey200 },
  knob: {
    position: 'absolute',
    left: `${BEFORE * 100}%`,
    width: KNOB,
    height: KNOB,
    marginLeft: -KNOB / 2,
    borderRadius: KNOB / 2,
    backgroundColor: colors.grey500,
  },
})
