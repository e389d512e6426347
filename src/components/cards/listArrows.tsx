import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {Icon, type IconName} from '#/svg/Icon';
import {customColors, spacing} from '#/theme/theme';

type ListArrowProps = {overrideStyle?: StyleProp<ViewStyle>};

function ListArrow({name, overrideStyle}: ListArrowProps & {name: IconName}) {
  return (
    <View style={[styles.arrow, overrideStyle]}>
      <Icon color={customColors.tavuGray} name={name} size={0.7 * spacing.spacing4x} />
    </View>
  );
}

export function RightListArrow(props: ListArrowProps) {
  return <ListArrow name="chevron-right" {...props} />;
}

export function DownArrow(props: ListArrowProps) {
  return <ListArrow name="chevron-down" {...props} />;
}

export function UpArrow(props: ListArrowProps) {
  return <ListArrow name="chevron-up" {...props} />;
}

const styles = StyleSheet.create({arrow: {marginLeft: 'auto'}});
