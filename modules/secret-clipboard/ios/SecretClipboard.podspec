Pod::Spec.new do |s|
  s.name = 'SecretClipboard'
  s.version = '1.0.0'
  s.summary = 'Copies secrets, which are soon removed from the clipboard'
  s.homepage = 'https://www.tavu.example'
  s.license = 'UNLICENSED'
  s.author = 'Tavu'
  s.source = {git: ''}
  s.platforms = {ios: '16.4'}
  s.swift_version = '5.9'
  s.static_framework = true
  s.source_files = '*.swift'
  s.dependency 'ExpoModulesCore'
end
