import { Placeholder } from '../Placeholder'

export default function InviteScreen() {
  return <Placeholder name="InviteScreen" />
}
