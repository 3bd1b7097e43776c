export default function KivoShopChatTriageScreen() {
  return null
}
