Pod::Spec.new do |s|
  s.name             = 'FormerMember'
  s.version          = '1.0.0'
  s.summary          = 'Ends what a sign-out can only end in native code'
  s.author           = 'Kivo'
  s.homepage         = 'https://kivo.example'
  s.platforms        = { :ios => '16.4' }
  s.swift_version    = '5.9'
  s.source           = { git: '' }
  s.static_framework = true
  s.source_files     = '**/*.swift'
  s.pod_target_xcconfig = { 'DEFINES_MODULE' => 'YES' }

  s.dependency 'ExpoModulesCore'
end
