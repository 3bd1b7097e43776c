import { WhoCanEditBaseScreen } from './WhoCanEditBaseScreen'

export default function WhoCanEditAddressScreen() {
  return <WhoCanEditBaseScreen subject="whoCanEditAddress" />
}
