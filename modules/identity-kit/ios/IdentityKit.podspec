Pod::Spec.new do |s|
  s.name           = 'IdentityKit'
  s.version        = '1.0.0'
  s.summary        = 'Photos of identity documents'
  s.author         = 'Fenu'
  s.homepage       = 'https://fenu.app'
  s.license        = 'UNLICENSED'
  s.platforms      = { :ios => '16.4' }
  s.swift_version  = '5.9'
  s.source         = { :git => '' }
  s.static_framework = true

  s.dependency 'ExpoModulesCore'
  s.dependency 'SocureDocV', '3.1.0'

  s.source_files = '**/*.swift'
  s.pod_target_xcconfig = { 'DEFINES_MODULE' => 'YES' }
end
