Pod::Spec.new do |s|
  s.name = 'TavuModules'
  s.version = '1.0.0'
  s.summary = 'The native modules of Tavu'
  s.homepage = 'https://www.tavu.example'
  s.license = 'UNLICENSED'
  s.author = 'Tavu'
  s.source = {git: ''}
  s.platforms = {ios: '16.4'}
  s.swift_version = '5.9'
  s.static_framework = true
  s.source_files = '*.{h,c,swift}'
  s.private_header_files = 'piDigits.h'
  # Makes bcrypt.h available to Swift.
  s.pod_target_xcconfig = {'DEFINES_MODULE' => 'YES'}
  s.dependency 'ExpoModulesCore'
end
