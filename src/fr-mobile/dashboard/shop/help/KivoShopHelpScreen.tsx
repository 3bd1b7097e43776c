export default function KivoShopHelpScreen() {
  return null
}
