Pod::Spec.new do |s|
  s.name = 'StatusBar'
  s.version = '1.0.0'
  s.summary = 'Sets the colour of the status bar's text'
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
