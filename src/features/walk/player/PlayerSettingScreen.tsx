import { Placeholder } from '../Placeholder'

export default function PlayerSettingScreen() {
  return <Placeholder name="PlayerSettingScreen" />
}
