import { Placeholder } from '../Placeholder'

export default function GuidedInviteScreen() {
  return <Placeholder name="GuidedInviteScreen" />
}
