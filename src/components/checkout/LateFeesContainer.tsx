import {Text} from 'react-native';
import type {LateFeeContainer} from '#/api/types/loans';
import {DirectionalContainerWithLeftSideline} from '#/components/cards/DirectionalContainerWithLeftSideline';
import {textStyles} from '#/components/text/textStyles';
import {Icon} from '#/svg/Icon';
import {customColors} from '#/theme/theme';
import {AmountOverviewLabelValuePair} from './AmountOverviewLabelValuePair';

/** A card that expands when it is pressed, and explains what a late payment costs. */
export function LateFeesContainer({container}: {container: LateFeeContainer}) {
  return (
    <DirectionalContainerWithLeftSideline
      expandedContent={
        <>
          <Text style={textStyles.body}>{container.explainer}</Text>
          {container.lateFeeCheckpoints.map(({amount, description}) => (
            <AmountOverviewLabelValuePair
              key={description}
              pair={{label: description, value: amount}}
            />
          ))}
        </>
      }
      leftSidelineElement={<Icon color={customColors.tavuBlue} name="clock" size={24} />}
      middleText={container.description}
    />
  );
}
