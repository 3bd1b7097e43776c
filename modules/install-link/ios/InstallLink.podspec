Pod::Spec.new do |s|
  s.name             = 'InstallLink'
  s.version          = '1.0.0'
  s.summary          = 'Asks for the link that was followed before the installation'
  s.author           = 'Kivo'
  s.homepage         = 'https://kivo.example'
  s.platforms        = { :ios => '16.4' }
  s.swift_version    = '5.9'
  s.source           = { git: '' }
  s.static_framework = true
  s.source_files     = '**/*.swift'
  s.pod_target_xcconfig = { 'DEFINES_MODULE' => 'YES' }

  s.dependency 'BranchSDK' # in the version that react-native-branch names
  s.dependency 'ExpoModulesCore'
end
